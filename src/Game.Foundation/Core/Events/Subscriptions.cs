namespace Core.Events;

/// <summary>Collects subscriptions, so that all of them can be ended at once.</summary>
public sealed class Subscriptions : IDisposable
{
    readonly List<Action> _leave = [];

    public void Add<TEvent>(IEventBus eventBus, Action<TEvent> handler) where TEvent : GameEvent
    {
        var token = eventBus.Subscribe(handler);
        _leave.Add(() => eventBus.Unsubscribe(token));
    }

    /// <summary><c>Add(h => clock.Ticked += h, h => clock.Ticked -= h, OnTicked)</c></summary>
    public void Add<THandler>(Action<THandler> subscribe, Action<THandler> unsubscribe, THandler handler) where THandler : Delegate
    {
        subscribe(handler);
        _leave.Add(() => unsubscribe(handler));
    }

    public void Dispose()
    {
        foreach (var leave in _leave) leave();
        _leave.Clear();
    }
}
