using Services.Database.DbContext;

namespace Services.Database.AssetsLifecycle;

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
