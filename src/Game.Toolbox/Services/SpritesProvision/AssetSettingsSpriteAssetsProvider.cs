using Services.Database.LocalResources;

namespace Services.SpritesProvision;

/// <summary>Sprites from the built-in resources.</summary>
public sealed class AssetSettingsSpriteAssetsProvider(ILocalResourcesService resourcesService) : ISpriteAssetsProvider
{
    GameSpritesDatabase? _spritesDatabase;

    public Task InitAsync()
    {
        _spritesDatabase = resourcesService.Load<GameSpritesDatabase>(nameof(GameSpritesDatabase));
        return Task.CompletedTask;
    }

    public void TryGetSprite(string? textureName, Action<Sprite?>? callback) => _spritesDatabase?.GetSprite(textureName, callback);
}
