using Services.SpritesProvision;

namespace Content;

/// <summary>All sprites, to be looked up by name.</summary>
public static class SpriteList
{
    const string Key = "sprites/game_sprites_database";

    /// <summary>For templates that are told at run time what to show.</summary>
    public static GameSpritesDatabase Database
    {
        get
        {
            var catalogue = EngineHost.Current.Catalogue;
            return (GameSpritesDatabase)catalogue.Load(catalogue.Find(Key)!);
        }
    }

    public static void Register() => EngineHost.Current.Catalogue.Add(new(
        Key, ["common"], typeof(GameSpritesDatabase),
        static () => new GameSpritesDatabase(EngineHost.Current.Sprites.ByName.Select(static sprite => new SpriteInfo(sprite.Key, sprite.Value)))));
}
