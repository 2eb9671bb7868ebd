namespace Core.Common;

/// <summary>Runs its action once. Copies are independent: each may still run it.</summary>
public struct OneTimeCallback(Action? action)
{
    Action? _action = action;

    public void Invoke()
    {
        var action = _action;
        _action = null;
        action?.Invoke();
    }
}

/// <summary>Runs its action once, whoever calls.</summary>
public sealed class OneTimeCallback<T>(Action<T>? action)
{
    Action<T>? _action = action;

    public void Invoke(T arg)
    {
        var action = _action;
        _action = null;
        action?.Invoke(arg);
    }
}
