using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions.Runtimes;

/// <summary>Base of the conditions about rooms. Each names in its constructor what makes it look again.</summary>
public abstract class RoomConditionRuntime(GameConditionConfig config, IEventBus eventBus, ILogsService logsService) : ConditionRuntime(config)
{
    readonly List<SubscriptionToken> _subscriptions = [];

    public sealed override bool IsPassed
    {
        get
        {
            bool isPassed = Evaluate();
            logsService.Verbose($"[{ResultName} = {isPassed}]");
            return isPassed;
        }
    }

    /// <summary>In the log.</summary>
    protected virtual string ResultName => "isPassed";

    protected abstract bool Evaluate();

    protected void Watch<TEvent>(Action<TEvent>? beforeCheck = null) where TEvent : GameEvent => _subscriptions.Add(eventBus.Subscribe<TEvent>(happened =>
    {
        beforeCheck?.Invoke(happened);
        CheckIfReady();
    }));

    protected override void OnDispose() => _subscriptions.ForEach(eventBus.Unsubscribe);
}
