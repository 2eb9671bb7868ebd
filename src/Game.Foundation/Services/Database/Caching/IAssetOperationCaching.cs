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
