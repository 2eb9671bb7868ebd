using Gameplay.Currencies;

namespace Gameplay.Conditions.Kinds;

/// <summary>Compares the balance of a currency.</summary>
public sealed class BalanceValueReachedConditionConfig(string balanceId, int targetValue, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.BalanceValueReached), baseArgs)
{
    public BalanceValueReachedConditionConfig() : this("", 0, CompareTypeEnum.NONE) { }

    public string BalanceId { get; private set; } = balanceId;
    public int TargetValue { get; private set; } = targetValue;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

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
