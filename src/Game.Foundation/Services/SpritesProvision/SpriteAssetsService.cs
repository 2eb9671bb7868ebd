using Services.Database.AssetsLifecycle;
using Services.Database.DbContext;

namespace Services.SpritesProvision;

public interface ISpriteAssetsService : IService
{
    /// <summary>Calls back as soon as the sprites are loaded, with null for an unknown name. Without a name it never calls back.</summary>
    void TryGetSprite(string? textureName, Action<Sprite?>? callback);
}

public sealed class SpriteAssetsService(ISpriteAssetsProvider spritesProvider, ServiceInitParams? serviceInitArgs, ILogsService logsService)
    : Service(serviceInitArgs, logsService), ISpriteAssetsService
{
    public void TryGetSprite(string? textureName, Action<Sprite?>? callback) => spritesProvider.TryGetSprite(textureName, callback);

    protected override async Task InitAsyncInternal()
    {
        await spritesProvider.InitAsync();
        Ready();
    }
}

public interface ISpriteAssetsProvider
{
    Task InitAsync();

    /// <inheritdoc cref="ISpriteAssetsService.TryGetSprite"/>
    void TryGetSprite(string? textureName, Action<Sprite?>? callback);
}

/// <summary>Sprites from the content catalogue.</summary>
public sealed class LocalDatabaseSpriteAssetsProvider(
    LocalDatabaseSpriteAssetsProvider.InitData initData, IDatabaseService database, ILogsService logsService)
    : AssetsLifecycleHandler(database, logsService), ISpriteAssetsProvider
{
    readonly List<(string Name, Action<Sprite?> Callback)> _waiting = [];
    IReadOnlyList<AssetHandle<GameSpritesDatabase>>? _spritesAtlasOperation;
    GameSpritesDatabase? _allSprites;

    /// <param name="Labels">Labels of the sprite database. The first one found is used.</param>
    public sealed record InitData(params IReadOnlyList<string> Labels);

    public Task InitAsync() => PreloadAssetsAsync();

    public void TryGetSprite(string? textureName, Action<Sprite?>? callback)
    {
        if (callback is null || string.IsNullOrEmpty(textureName)) return;
        if (_allSprites is null) _waiting.Add((textureName, callback));
        else _allSprites.GetSprite(textureName, callback);
    }

    public override void Dispose() => Database.TryRelease(_spritesAtlasOperation);

    protected override async Task PreloadAssetsAsync()
    {
        _spritesAtlasOperation = await Database.LoadAssetsMultilabelTask<GameSpritesDatabase>(initData.Labels, MergeMode.Intersection);
        if (_spritesAtlasOperation.Count == 0) throw new InvalidOperationException($"No sprites database is labelled {string.Join(", ", initData.Labels)}.");
        _allSprites = _spritesAtlasOperation[0].Result;
        foreach (var (name, callback) in _waiting)
        {
            try
            {
                _allSprites.GetSprite(name, callback);
            }
            catch (Exception error)
            {
                LogsService.Exception($"Whoever asked for the sprite {name} failed on it.", error);
            }
        }
        _waiting.Clear();
    }
}
