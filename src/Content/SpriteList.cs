using Services.SpritesProvision;

namespace Content;

/// <summary>All sprites, for those who look one up by name.</summary>
public static class SpriteList
{
    public static void Register() => EngineHost.Current.Catalogue.Add(new(
        "sprites/game_sprites_database", ["common"], typeof(GameSpritesDatabase),
        static () => new GameSpritesDatabase(EngineHost.Current.Sprites.ByName.Select(static sprite => new SpriteInfo(sprite.Key, sprite.Value)))));
}
