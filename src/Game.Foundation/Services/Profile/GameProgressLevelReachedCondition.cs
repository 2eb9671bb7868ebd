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

public sealed class GameProgressLevelReachedConditionRuntime : ConditionRuntime
{
    readonly GameProgressLevelReachedConditionConfig _config;
    readonly IProfileService _profileService;
    readonly IEventBus _eventBus;
    readonly SubscriptionToken _subscription;

    public GameProgressLevelReachedConditionRuntime(
        GameProgressLevelReachedConditionConfig config, IProfileService profileService, IEventBus eventBus) : base(config)
    {
        (_config, _profileService, _eventBus) = (config, profileService, eventBus);
        CheckIfReady();
        _subscription = eventBus.Subscribe<ProfileGameEvents.GlobalProgressLevelChangedEvent>(_ => CheckIfReady());
    }

    public override bool IsPassed =>
        ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _profileService.GlobalProgressLevelInt, _config.TargetValue);

    protected override void OnDispose() => _eventBus.Unsubscribe(_subscription);
}

public sealed class GameProgressLevelReachedConditionRuntimeFactory(ILazy<IProfileService> profileService, IEventBus eventBus)
    : ConditionRuntimeFactory<GameProgressLevelReachedConditionConfig>
{
    protected override ConditionRuntime Make(GameProgressLevelReachedConditionConfig config) =>
        new GameProgressLevelReachedConditionRuntime(config, Need(profileService), eventBus);
}
