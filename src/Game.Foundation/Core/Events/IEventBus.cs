namespace Core.Events;

public interface IEventBus
{
    SubscriptionToken Subscribe<TEventBase>(Action<TEventBase>? action) where TEventBase : GameEvent;

    /// <summary>A second time changes nothing.</summary>
    void Unsubscribe(SubscriptionToken token);

    /// <summary>A handler that throws is logged; the others still run.</summary>
    void Fire<TEventBase>(TEventBase eventItem, ExecutionContext context = ExecutionContext.Default) where TEventBase : GameEvent;
}

public static class EventBusBusExtensions
{
    /// <summary>Reaches only those who subscribed for <see cref="GameEvent"/> itself.</summary>
    public static void Publish(this GameEvent eventBase, IEventBus eventBus) => eventBus.Fire(eventBase);

    /// <summary>Does nothing.</summary>
    public static void PublishAsync(this GameEvent eventBase, IEventBus eventBus) { }

    /// <summary>Does nothing.</summary>
    public static void PublishAsync(this GameEvent eventBase, IEventBus eventBus, Action? asyncCallback) { }
}
