using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

[JsonByName]
public enum EventTriggerPassedEnum
{
    AlwaysTrue = 0,
    AlwaysFalse = 1,
    TrueAfterRise = 2,
}

/// <summary>Checks at every game trigger of that id. A part of a combined condition that always passes makes the whole look again.</summary>
public sealed class EventTriggerConditionConfig(string eventTriggerId, EventTriggerPassedEnum passState, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.EventTrigger), baseArgs)
{
    public EventTriggerConditionConfig() : this("", EventTriggerPassedEnum.AlwaysTrue) { }

    public string EventTriggerId { get; private set; } = eventTriggerId;
    public EventTriggerPassedEnum PassState { get; private set; } = passState;
}

public sealed class EventTriggerConditionRuntime : ConditionRuntime
{
    readonly EventTriggerConditionConfig _config;
    readonly IEventBus _eventBus;
    readonly SubscriptionToken _subscription;
    bool _isRaised;

    public EventTriggerConditionRuntime(EventTriggerConditionConfig config, IEventBus eventBus) : base(config)
    {
        (_config, _eventBus) = (config, eventBus);
        _subscription = eventBus.Subscribe<CommonGameEvents.GameTriggerEvent>(OnTrigger);
    }

    public override bool IsPassed => _config.PassState switch
    {
        EventTriggerPassedEnum.AlwaysTrue => true,
        EventTriggerPassedEnum.AlwaysFalse => false,
        EventTriggerPassedEnum.TrueAfterRise => _isRaised,
        var other => throw new ArgumentOutOfRangeException(nameof(EventTriggerConditionConfig.PassState), other, null),
    };

    protected override void OnDispose() => _eventBus.Unsubscribe(_subscription);

    void OnTrigger(CommonGameEvents.GameTriggerEvent trigger)
    {
        if (!trigger.Id.Equals(_config.EventTriggerId, StringComparison.InvariantCultureIgnoreCase)) return;
        _isRaised = true;
        CheckIfReady();
    }
}

public sealed class EventTriggerConditionRuntimeFactory(IEventBus eventBus) : ConditionRuntimeFactory<EventTriggerConditionConfig>
{
    protected override ConditionRuntime Make(EventTriggerConditionConfig config) => new EventTriggerConditionRuntime(config, eventBus);
}
