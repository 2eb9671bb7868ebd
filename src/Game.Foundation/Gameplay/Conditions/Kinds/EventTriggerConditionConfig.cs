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
