namespace Services.Database.AssetsLifecycle;

/// <summary>Holds assets from their loading until it is disposed.</summary>
public interface IAssetsLifecycleHandler : IDisposable
{
    event Action? OnAssetsPreloaded;

    Task PreloadAssets();
}
