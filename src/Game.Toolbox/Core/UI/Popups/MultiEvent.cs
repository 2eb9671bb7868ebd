namespace Core.UI.Popups;

/// <summary>An event with three groups of listeners, which are called one after the other.</summary>
public sealed class MultiEvent
{
    public event Action? Before;
    public event Action? On;
    public event Action? After;

    public void Call()
    {
        CallBefore();
        CallOn();
        CallAfter();
    }

    public void CallBefore() => Before?.Invoke();
    public void CallOn() => On?.Invoke();
    public void CallAfter() => After?.Invoke();
}

/// <inheritdoc cref="MultiEvent"/>
public sealed class MultiEvent<T>
{
    public event Action<T>? Before;
    public event Action<T>? On;
    public event Action<T>? After;

    public void Call(T argument)
    {
        CallBefore(argument);
        CallOn(argument);
        CallAfter(argument);
    }

    public void CallBefore(T argument) => Before?.Invoke(argument);
    public void CallOn(T argument) => On?.Invoke(argument);
    public void CallAfter(T argument) => After?.Invoke(argument);
}
