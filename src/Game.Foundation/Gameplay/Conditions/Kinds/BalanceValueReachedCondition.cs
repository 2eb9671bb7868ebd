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

public sealed class BalanceValueReachedConditionRuntime(
    BalanceValueReachedConditionConfig config, IGameCurrencyService currencies, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    protected override string ResultName => "isReady";

    protected internal override void OnStart()
    {
        Watch(h => currencies.BalanceChanged += h, h => currencies.BalanceChanged -= h, (BalanceChangeInfo change) =>
        {
            if (change.BalanceType == config.BalanceId) CheckIfReady();
        });
        CheckIfReady();
    }

    protected override bool Evaluate() =>
        ConditionUtils.CheckComparisonIsPassed(config.CompareType, currencies.GetBalanceValue(config.BalanceId), config.TargetValue);
}

public sealed class BalanceValueReachedConditionRuntimeFactory(IGameCurrencyService currencies, ILogsService logsService)
    : ConditionRuntimeFactory<BalanceValueReachedConditionConfig>(config => new BalanceValueReachedConditionRuntime(config, currencies, logsService));
