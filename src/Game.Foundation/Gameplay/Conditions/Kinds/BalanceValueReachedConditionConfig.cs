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
