using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

[JsonByName]
public enum EventTriggerPassedEnum
{
    AlwaysTrue = 0,
    AlwaysFalse = 1,
    TrueAfterRise = 2,
}

/// <summary>Checks at every game trigger with this id. With "AlwaysTrue" it only makes a combined condition check again.</summary>
public sealed class EventTriggerConditionConfig(string eventTriggerId, EventTriggerPassedEnum passState, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.EventTrigger), baseArgs)
{
    public EventTriggerConditionConfig() : this("", EventTriggerPassedEnum.AlwaysTrue) { }

    public string EventTriggerId { get; private set; } = eventTriggerId;
    public EventTriggerPassedEnum PassState { get; private set; } = passState;
}

public sealed class EventTriggerConditionRuntime(EventTriggerConditionConfig config, IEventBus eventBus, ILogsService logsService) : ConditionRuntime(config)
{
    bool _isRaised;

    protected internal override void OnStart()
    {
        if (!Enum.IsDefined(config.PassState)) logsService.Error($"{config} has no pass state that exists, and never passes.");
        Watch<CommonGameEvents.GameTriggerEvent>(eventBus, trigger =>
        {
            if (!trigger.Id.Equals(config.EventTriggerId, StringComparison.InvariantCultureIgnoreCase)) return;
            _isRaised = true;
            CheckIfReady();
        });
    }

    protected override bool Evaluate() => config.PassState switch
    {
        EventTriggerPassedEnum.AlwaysTrue => true,
        EventTriggerPassedEnum.TrueAfterRise => _isRaised,
        _ => false,
    };
}

public sealed class EventTriggerConditionRuntimeFactory(IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<EventTriggerConditionConfig>(config => new EventTriggerConditionRuntime(config, eventBus, logsService));
