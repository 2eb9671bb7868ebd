namespace Core.Events;

public interface IEventBus
{
    SubscriptionToken Subscribe<TEventBase>(Action<TEventBase>? action) where TEventBase : GameEvent;

    /// <summary>A second time changes nothing.</summary>
    void Unsubscribe(SubscriptionToken token);

    /// <summary>A handler that throws is logged; the others still run.</summary>
    void Fire<TEventBase>(TEventBase eventItem, ExecutionContext context = ExecutionContext.Default) where TEventBase : GameEvent;
}
