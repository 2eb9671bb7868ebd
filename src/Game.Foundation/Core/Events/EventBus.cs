using System.Collections.Concurrent;

namespace Core.Events;

public interface IEventBus
{
    SubscriptionToken Subscribe<TEventBase>(Action<TEventBase>? action) where TEventBase : GameEvent;

    /// <summary>A second call does nothing.</summary>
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

/// <summary>The game's one bus. Any thread may subscribe and fire.</summary>
public sealed class EventBus : IEventBus
{
    // The lists are replaced, never changed: a delivery under way keeps the one it began with.
    readonly ConcurrentDictionary<Type, Subscription[]> _subscriptions = [];
    readonly ConcurrentDictionary<Type, ObjectPool<GameEvent>> _eventPools = [];
    int _nextId;

    static EventBus() => TestReset.Register(static () => Instance = new());

    public static EventBus Instance { get; private set; } = new();

    public SubscriptionToken Subscribe<TEventBase>(Action<TEventBase>? action) where TEventBase : GameEvent
    {
        var added = new Subscription(Interlocked.Increment(ref _nextId), gameEvent => action?.Invoke((TEventBase)gameEvent));
        _subscriptions.AddOrUpdate(typeof(TEventBase), static (_, added) => [added], static (_, known, added) => [.. known, added], added);
        return new(typeof(TEventBase), added.Id);
    }

    public void Unsubscribe(SubscriptionToken token)
    {
        if (token.EventType is null) throw new ArgumentException("This token was not given by Subscribe.", nameof(token));
        while (_subscriptions.TryGetValue(token.EventType, out var known))
        {
            var left = Array.FindAll(known, one => one.Id != token.Id);
            if (left.Length == known.Length || _subscriptions.TryUpdate(token.EventType, left, known)) return;
        }
    }

    public void Fire<TEventBase>(TEventBase eventItem, ExecutionContext context = ExecutionContext.Default) where TEventBase : GameEvent
    {
        ArgumentNullException.ThrowIfNull(eventItem);
        if (!_subscriptions.TryGetValue(typeof(TEventBase), out var subscriptions) || subscriptions.Length == 0) return;
        switch (context)
        {
            case ExecutionContext.ThreadPool:
                ThreadPool.QueueUserWorkItem(_ => Deliver(subscriptions, eventItem));
                break;
            case ExecutionContext.MainThread:
                MainThreadDispatcher.Instance.Enqueue(() => Deliver(subscriptions, eventItem, "Error publishing event to subscription"));
                break;
            default:
                Deliver(subscriptions, eventItem);
                break;
        }
    }

    /// <summary>Fires, then has the main thread run the callback in its next turn, without waiting for a delivery on the thread pool.</summary>
    public void PublishAsync<TEventBase>(TEventBase eventItem, ExecutionContext context, Action? callback) where TEventBase : GameEvent
    {
        if (context == ExecutionContext.MainThread) MainThreadDispatcher.Instance.Enqueue(() => Fire(eventItem));
        else Fire(eventItem, context);
        MainThreadDispatcher.Instance.Enqueue(callback, context == ExecutionContext.MainThread ? 0 : 10);
    }

    /// <summary>For events that are fired all the time: take one, fill it, fire it, release it.</summary>
    public TEventBase GetPooledEvent<TEventBase>() where TEventBase : GameEvent, new() =>
        (TEventBase)_eventPools.GetOrAdd(typeof(TEventBase), static _ => new(static () => new TEventBase())).Get();

    /// <summary>Nothing in the event is reset.</summary>
    public void ReleaseEvent<TEventBase>(TEventBase? eventItem) where TEventBase : GameEvent
    {
        if (eventItem is not null && _eventPools.TryGetValue(typeof(TEventBase), out var pool)) pool.Release(eventItem);
    }

    static void Deliver(Subscription[] subscriptions, GameEvent eventItem, string failure = "Error in event handler")
    {
        foreach (var subscription in subscriptions)
            try { subscription.Publish(eventItem); }
            catch (Exception error) { EngineConsole.Error($"{failure}: {error}"); }
    }

    sealed record Subscription(int Id, Action<GameEvent> Publish);
}

public readonly record struct SubscriptionToken(Type EventType, int Id);

/// <summary>What travels over the event bus. Handlers get exactly the type they subscribed for, not its descendants.</summary>
public abstract class GameEvent;

public enum ExecutionContext
{
    /// <summary>Inside the call.</summary>
    Default = 0,
    /// <summary>In the main thread's next turn.</summary>
    MainThread = 1,
    ThreadPool = 2,
}

/// <summary>Objects for reuse, in no particular order. Any thread may call.</summary>
public sealed class ObjectPool<T>(Func<T> factory)
{
    readonly Func<T> _factory = factory ?? throw new ArgumentNullException(nameof(factory));
    readonly ConcurrentBag<T> _objects = [];

    public T Get() => _objects.TryTake(out var item) ? item : _factory();
    public void Release(T item) => _objects.Add(item);
}
