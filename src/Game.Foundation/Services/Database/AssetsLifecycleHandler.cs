using Services.Database.DbContext;

namespace Services.Database.AssetsLifecycle;

/// <summary>Holds assets from their loading until it is disposed.</summary>
public interface IAssetsLifecycleHandler : IDisposable
{
    event Action? OnAssetsPreloaded;

    Task PreloadAssets();
}

public abstract class AssetsLifecycleHandler(IDatabaseService database, ILogsService logsService) : IAssetsLifecycleHandler
{
    public event Action? OnAssetsPreloaded;

    protected IDatabaseService Database { get; } = database;
    protected ILogsService LogsService { get; } = logsService;

    public async Task PreloadAssets()
    {
        await PreloadAssetsAsync();
        OnAssetsPreloaded?.Invoke();
    }

    /// <summary>Releases what was loaded.</summary>
    public abstract void Dispose();

    protected abstract Task PreloadAssetsAsync();
}
