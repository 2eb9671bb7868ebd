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
