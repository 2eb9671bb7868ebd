namespace Services.SpritesProvision;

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
