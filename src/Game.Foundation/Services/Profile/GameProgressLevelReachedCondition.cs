using Gameplay.Conditions;

namespace Services.Profile;

/// <summary>Compares the highest room that the player has reached.</summary>
public sealed class GameProgressLevelReachedConditionConfig(int targetValue, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.GameProgressLevelReached), baseConditionArgs)
{
    public GameProgressLevelReachedConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public CompareTypeEnum CompareType { get; private set; } = compareType;
    public int TargetValue { get; private set; } = targetValue;
}

public sealed class GameProgressLevelReachedConditionRuntime(GameProgressLevelReachedConditionConfig config, IProfileService profile, IEventBus eventBus)
    : ConditionRuntime(config)
{
    protected internal override void OnStart()
    {
        Watch<ProfileGameEvents.GlobalProgressLevelChangedEvent>(eventBus);
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, profile.GlobalProgressLevelInt, config.TargetValue);
}

public sealed class GameProgressLevelReachedConditionRuntimeFactory(IProfileService profile, IEventBus eventBus)
    : ConditionRuntimeFactory<GameProgressLevelReachedConditionConfig>(config => new GameProgressLevelReachedConditionRuntime(config, profile, eventBus));
