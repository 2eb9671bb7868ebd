using Gameplay.Conditions;

namespace Features.PiggyBank;

public enum PiggyBankConditionTypeEnum
{
    PiggyBankRewardCountReached = 0,
}

/// <summary>Compares how much of its main reward is in the piggy bank.</summary>
public sealed class PiggyBankRewardCountReachedConditionConfig(int targetValue, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(PiggyBankConditionTypeEnum.PiggyBankRewardCountReached), baseArgs)
{
    public PiggyBankRewardCountReachedConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int TargetValue { get; private set; } = targetValue;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class PiggyBankRewardCountReachedConditionRuntime(
    PiggyBankRewardCountReachedConditionConfig config, IPiggyBankService piggyBank, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    protected override void OnStart()
    {
        Watch(h => piggyBank.RewardChanged += h, h => piggyBank.RewardChanged -= h, CheckIfReady);
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, piggyBank.MainRewardCount, config.TargetValue);
}

public sealed class PiggyBankRewardCountReachedConditionFactory(IPiggyBankService piggyBank, ILogsService logsService)
    : ConditionRuntimeFactory<PiggyBankRewardCountReachedConditionConfig>(
        config => new PiggyBankRewardCountReachedConditionRuntime(config, piggyBank, logsService));
