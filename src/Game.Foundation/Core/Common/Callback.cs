namespace Core.Common;

/// <summary>How an operation that ends later reports its outcome.</summary>
public class Callback(Action? successCallback = null, Action<FailArgs>? errorCallback = null)
{
    public static Callback Empty => new();

    public bool HearsErrors => errorCallback is not null;

    public void Success() => successCallback?.Invoke();
    public void Error(FailArgs failArgs) => errorCallback?.Invoke(failArgs);
}

public abstract class Callback<T>(Action<T>? success, Action<FailArgs>? error = null)
{
    Action<T>? _success = success;
    Action? _anyCallback;

    public void Success(T arg)
    {
        _success?.Invoke(arg);
        _anyCallback?.Invoke();
    }

    public void Error(FailArgs failArgs)
    {
        error?.Invoke(failArgs);
        _anyCallback?.Invoke();
    }

    /// <summary>Runs after either outcome.</summary>
    public void AddAnyCallback(Action action) => _anyCallback += action;

    public void AddSuccessCallback(Action<T> action) => _success += action;
}

public class SpriteCallback(Action<Sprite>? modelReadyCallback, Action<FailArgs>? errorCallback = null)
    : Callback<Sprite>(modelReadyCallback, errorCallback);

/// <summary>One continuation for every outcome. Each call of <see cref="Done"/> runs it.</summary>
public class SingleCallback<T>(Action<T>? doneCallback = null)
{
    public void Done(T args) => doneCallback?.Invoke(args);

    /// <summary>A callback that passes on <paramref name="success"/> or <paramref name="fail"/> as the result.</summary>
    public Callback ToDefaultCallback(T success, T fail) => new(() => Done(success), _ => Done(fail));
}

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

/// <summary>Runs its action at the first call only.</summary>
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

public class CallbackAction(Action? doneCallback = null)
{
    public void Done() => doneCallback?.Invoke();
}
