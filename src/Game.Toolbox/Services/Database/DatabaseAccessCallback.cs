namespace Services.Database.DbContext.ContentCatalogWrapper.Callbacks;

public interface IDatabaseAccessCallback<T> where T : class
{
    void Success(AssetHandle<T> operationHandle);
}

/// <summary>What to do with a load once it has ended.</summary>
public sealed class DatabaseAccessCallback<T>(Action<AssetHandle<T>>? onSuccess, Action<string>? onError) : IDatabaseAccessCallback<T> where T : class
{
    public void Success(AssetHandle<T> operationHandle) => onSuccess?.Invoke(operationHandle);
    public void Fail(string msg) => onError?.Invoke(msg);
}

public interface ICallbackFactory<T> where T : class
{
    IDatabaseAccessCallback<T> CreateCallback(Action<AssetHandle<T>>? onSuccess, Action<string>? onError);
}

public sealed class CallbackFactory<T> : ICallbackFactory<T> where T : class
{
    public IDatabaseAccessCallback<T> CreateCallback(Action<AssetHandle<T>>? onSuccess, Action<string>? onError) =>
        new DatabaseAccessCallback<T>(onSuccess, onError);
}
