using Gameplay.Conditions;
using Gameplay.Conditions.Segments;
using Services.Configuration;

namespace Gameplay.PlayerInfo;

/// <summary>What kind of player this is at the moment: new, paying, or neither. Reports and analytics carry it.</summary>
public interface IPlayerInfoService
{
    event Action? PlayerStatusChanged;

    /// <summary>Name of a <see cref="PlayerStatusEnum"/> value.</summary>
    string PlayerStatus { get; }

    string GetReport();
}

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
