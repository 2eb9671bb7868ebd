namespace Core.Common;

/// <summary>One continuation for every outcome. Each call of <see cref="Done"/> runs it.</summary>
public class SingleCallback<T>(Action<T>? doneCallback = null)
{
    public void Done(T args) => doneCallback?.Invoke(args);

    /// <summary>For an operation that reports success and error: each gives its fixed result.</summary>
    public Callback ToDefaultCallback(T success, T fail) => new(() => Done(success), _ => Done(fail));
}
