namespace Core.Common;

/// <summary>A signal without arguments. Any thread may subscribe; handlers run outside the lock.</summary>
public sealed class EventWrapper : IDisposable
{
    readonly Lock _lock = new();
    Action? _raised;

    public event Action Raised
    {
        add { lock (_lock) _raised += value; }
        remove { lock (_lock) _raised -= value; }
    }

    public bool HasSubscribers
    {
        get { lock (_lock) return _raised is not null; }
    }

    public void Raise()
    {
        Action? raised;
        lock (_lock) raised = _raised;
        raised?.Invoke();
    }

    public void Clear()
    {
        lock (_lock) _raised = null;
    }

    public void Dispose() => Clear();
}
