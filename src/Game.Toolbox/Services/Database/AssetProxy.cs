namespace Services.Database.AssetsLifecycle;

/// <summary>Keeps nothing of what it is given.</summary>
public sealed class AssetProxy<T>
{
    public AssetProxy(T existing) { }
}
