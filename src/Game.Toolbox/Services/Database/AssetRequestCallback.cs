namespace Services.Database.Callbacks;

/// <summary>What to do with an asset that was asked for, or with the reason why there is none.</summary>
public sealed class AssetRequestCallback<T>(Action<T>? success, Action<string>? error)
{
    public void Success(T asset) => success?.Invoke(asset);
    public void Error(string msg) => error?.Invoke(msg);
}
