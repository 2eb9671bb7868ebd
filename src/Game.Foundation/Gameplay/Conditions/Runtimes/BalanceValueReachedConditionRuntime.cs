using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;

namespace Gameplay.Conditions.Runtimes;

public sealed class BalanceValueReachedConditionRuntime : ConditionRuntime
{
    readonly BalanceValueReachedConditionConfig _config;
    readonly IGameCurrencyService _gameCurrencyService;
    readonly ILogsService _logsService;

    public BalanceValueReachedConditionRuntime(
        BalanceValueReachedConditionConfig config, IGameCurrencyService gameCurrencyService, ILogsService logsService) : base(config)
    {
        (_config, _gameCurrencyService, _logsService) = (config, gameCurrencyService, logsService);
        gameCurrencyService.BalanceChanged += OnBalanceChanged;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isReady = ConditionUtils.CheckComparisonIsPassed(
                _config.CompareType, _gameCurrencyService.GetBalanceValue(_config.BalanceId), _config.TargetValue);
            _logsService.Verbose($"[isReady = {isReady}]");
            return isReady;
        }
    }

    protected override void OnDispose() => _gameCurrencyService.BalanceChanged -= OnBalanceChanged;

    void OnBalanceChanged(BalanceChangeInfo info)
    {
        if (info.BalanceType == _config.BalanceId) CheckIfReady();
    }
}

public sealed class BalanceValueReachedConditionRuntimeFactory(ILazy<IGameCurrencyService> gameCurrencyService, ILogsService logsService)
    : ConditionRuntimeFactory<BalanceValueReachedConditionConfig>
{
    protected override ConditionRuntime Make(BalanceValueReachedConditionConfig config) =>
        new BalanceValueReachedConditionRuntime(config, Need(gameCurrencyService), logsService);
}
