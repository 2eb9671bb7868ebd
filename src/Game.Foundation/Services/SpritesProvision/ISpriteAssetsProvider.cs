namespace Services.SpritesProvision;

public interface ISpriteAssetsProvider
{
    Task InitAsync();

    /// <inheritdoc cref="ISpriteAssetsService.TryGetSprite"/>
    void TryGetSprite(string? textureName, Action<Sprite?>? callback);
}
