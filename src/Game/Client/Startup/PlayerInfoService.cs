using Gameplay.Conditions;
using Services.Configuration;

namespace Gameplay.PlayerInfo;

public sealed class PlayerInfoService(
    IConfigProxy<ConditionedValuesConfig<string>> config, IGameConditionsService conditionsService, ServiceInitParams initParams, ILogsService logsService)
    : Service(initParams, logsService), IPlayerInfoService
{
    readonly ILogsService _logsService = logsService;
    ConditionedValueModel<string>? _status;

    public event Action? PlayerStatusChanged;

    public string PlayerStatus => _status?.CurrentValue ?? nameof(PlayerStatusEnum.Uninited);
    public string GetReport() => $"PlayerStatus: {PlayerStatus}";

    protected override Task InitAsyncInternal()
    {
        if (_status is null)
        {
            _status = conditionsService.GetConditionedValueModel(() => config.Config.ConfigValues, config.EventWrapper, config.Config.RollbackValue);
            _status.ValueChanged += TellChange;
        }
        TellChange();
        Ready();
        return Task.CompletedTask;
    }

    void TellChange()
    {
        _logsService.Verbose($"PlayerStatusChanged {PlayerStatus}");
        PlayerStatusChanged?.Invoke();
    }
}
