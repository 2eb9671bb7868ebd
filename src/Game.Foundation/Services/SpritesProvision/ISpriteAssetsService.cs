namespace Services.SpritesProvision;

public interface ISpriteAssetsService : IService
{
    /// <summary>
    /// Answers at once when the sprites are loaded, else as soon as they are; with null when the name is unknown. Without a name there is no answer.
    /// </summary>
    void TryGetSprite(string? textureName, Action<Sprite?>? callback);
}
