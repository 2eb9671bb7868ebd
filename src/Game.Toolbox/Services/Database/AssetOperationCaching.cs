using System.Diagnostics.CodeAnalysis;
using Services.Database.DbContext;

namespace Services.Database.Caching;

/// <summary>Keeps loaded assets by id until it is disposed.</summary>
public interface IAssetOperationCaching<T> : IDisposable where T : class
{
    /// <summary>The first handle of an id stays.</summary>
    void Cache(string id, AssetHandle assetOperation);

    bool TryGetCached(string id, [NotNullWhen(true)] out T? cachedInst);
}

public class AssetOperationCaching<T>(IDatabaseService database) : IAssetOperationCaching<T> where T : class
{
    readonly Dictionary<string, AssetHandle> _cachedAssetOperations = [];

    public void Cache(string id, AssetHandle assetOperation) => _cachedAssetOperations.TryAdd(id, assetOperation);

    public bool TryGetCached(string id, [NotNullWhen(true)] out T? cachedInst)
    {
        cachedInst = _cachedAssetOperations.TryGetValue(id, out var operation) ? (T)operation.Result : null;
        return cachedInst is not null;
    }

    public void Dispose()
    {
        database.TryRelease(_cachedAssetOperations.Values);
        GC.SuppressFinalize(this);
    }
}

/// <summary>The cache of object templates.</summary>
public sealed class AssetOperationCachingDefault(IDatabaseService database) : AssetOperationCaching<Template>(database);
