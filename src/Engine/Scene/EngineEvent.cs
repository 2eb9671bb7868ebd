namespace Engine;

/// <summary>
/// Mostly raised by the game's logic for a template, which shows what has happened. So the logic needn't know how anything looks.
/// Without a listener nothing happens. A listener that throws is logged, and the next one runs.
/// </summary>
public class EngineEvent
{
    readonly ListenerList<Action> _listeners = new();

    public void AddListener(Action listener) => _listeners.Add(listener);
    public void RemoveListener(Action listener) => _listeners.Remove(listener);
    public void RemoveAllListeners() => _listeners.Clear();

    public void Invoke()
    {
        foreach (var listener in _listeners.Current)
            try { listener(); }
            catch (Exception error) { EngineConsole.Error("A listener of an event failed.", error); }
    }
}

/// <inheritdoc cref="EngineEvent"/>
public class EngineEvent<T>
{
    readonly ListenerList<Action<T>> _listeners = new();

    public void AddListener(Action<T> listener) => _listeners.Add(listener);
    public void RemoveListener(Action<T> listener) => _listeners.Remove(listener);
    public void RemoveAllListeners() => _listeners.Clear();

    public void Invoke(T value)
    {
        foreach (var listener in _listeners.Current)
            try { listener(value); }
            catch (Exception error) { EngineConsole.Error("A listener of an event failed.", error); }
    }
}

/// <inheritdoc cref="EngineEvent"/>
public class EngineEvent<T1, T2>
{
    readonly ListenerList<Action<T1, T2>> _listeners = new();

    public void AddListener(Action<T1, T2> listener) => _listeners.Add(listener);
    public void RemoveListener(Action<T1, T2> listener) => _listeners.Remove(listener);
    public void RemoveAllListeners() => _listeners.Clear();

    public void Invoke(T1 first, T2 second)
    {
        foreach (var listener in _listeners.Current)
            try { listener(first, second); }
            catch (Exception error) { EngineConsole.Error("A listener of an event failed.", error); }
    }
}

/// <inheritdoc cref="EngineEvent"/>
public class EngineEvent<T1, T2, T3>
{
    readonly ListenerList<Action<T1, T2, T3>> _listeners = new();

    public void AddListener(Action<T1, T2, T3> listener) => _listeners.Add(listener);
    public void RemoveListener(Action<T1, T2, T3> listener) => _listeners.Remove(listener);
    public void RemoveAllListeners() => _listeners.Clear();

    public void Invoke(T1 first, T2 second, T3 third)
    {
        foreach (var listener in _listeners.Current)
            try { listener(first, second, third); }
            catch (Exception error) { EngineConsole.Error("A listener of an event failed.", error); }
    }
}

/// <summary>Copied on change, so that it can be walked without a lock or a copy while listeners come and go.</summary>
sealed class ListenerList<T> where T : Delegate
{
    public T[] Current { get; private set; } = [];

    public void Add(T listener) => Current = [.. Current, listener];

    public void Remove(T listener)
    {
        int index = Array.LastIndexOf(Current, listener);
        if (index >= 0) Current = [.. Current[..index], .. Current[(index + 1)..]];
    }

    public void Clear() => Current = [];
}
