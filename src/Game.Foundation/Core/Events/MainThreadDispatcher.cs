using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Core.Events;

/// <summary>Has the main thread run what other threads hand over.</summary>
public interface IEngineThread
{
    /// <summary>Priorities from 1 run before everything else, the highest first.</summary>
    void Enqueue(Action? action, int priority = 0);
}

/// <summary>
/// Runs queued actions once a frame: first those with a priority, the highest first, then the others in order. What an action queues for its own
/// group waits for the next frame. The first access to the instance must come from the main thread.
/// </summary>
public sealed class MainThreadDispatcher : Singleton<MainThreadDispatcher>, IEngineThread
{
    readonly ConcurrentQueue<Action> _executionQueue = new();
    readonly PriorityQueue<Action> _priorityExecutionQueue = new();
    readonly List<Action> _pass = [];

    public void Enqueue(Action? action, int priority = 0)
    {
        if (action is null) return;
        if (priority < 1) _executionQueue.Enqueue(action);
        else _priorityExecutionQueue.Enqueue(action, priority);
    }

    /// <summary>Runs at once what would run in the next frame.</summary>
    public static void ProcessAllNow() => Instance.ProcessAllQueues();

    public void ProcessAllQueues()
    {
        while (_priorityExecutionQueue.TryDequeue(out var action)) _pass.Add(action);
        RunPass("Error executing prioritized action");
        for (int count = _executionQueue.Count; count > 0 && _executionQueue.TryDequeue(out var action); count--) _pass.Add(action);
        RunPass("Error executing regular action");
    }

    protected override void DoOnUpdate() => ProcessAllQueues();

    void RunPass(string failure)
    {
        if (_pass.Count == 0) return;
        // Copied, because an action may itself call ProcessAllNow.
        Action[] actions = [.. _pass];
        _pass.Clear();
        foreach (var action in actions)
            try { action(); }
            catch (Exception error) { EngineConsole.Error($"{failure}: {error}"); }
    }
}

/// <summary>The highest priority comes out first. Made for short lists; any thread may call.</summary>
public sealed class PriorityQueue<T>
{
    readonly Lock _lock = new();
    readonly List<(T Item, int Priority)> _items = [];

    public void Enqueue(T item, int priority)
    {
        lock (_lock) _items.Add((item, priority));
    }

    public bool TryDequeue([MaybeNullWhen(false)] out T item)
    {
        lock (_lock)
        {
            item = default;
            if (_items.Count == 0) return false;
            int best = 0;
            for (int i = 1; i < _items.Count; i++)
                if (_items[i].Priority > _items[best].Priority) best = i;
            item = _items[best].Item;
            _items[best] = _items[^1];
            _items.RemoveAt(_items.Count - 1);
            return true;
        }
    }
}
