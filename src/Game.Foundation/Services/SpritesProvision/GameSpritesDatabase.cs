namespace Services.SpritesProvision;

public sealed record SpriteInfo(string Key, Sprite Sprite);

/// <summary>Sprites by key, whatever the letter case. The first of a key wins; what is missing may be found in the parent.</summary>
public sealed class GameSpritesDatabase
{
    readonly GameSpritesDatabase? _parentDatabase;
    readonly Dictionary<string, Sprite> _cache = new(StringComparer.OrdinalIgnoreCase);

    public GameSpritesDatabase(IEnumerable<SpriteInfo> sprites, GameSpritesDatabase? parentDatabase = null)
    {
        _parentDatabase = parentDatabase;
        foreach (var (key, sprite) in sprites) _cache.TryAdd(key, sprite);
    }

    /// <summary>Answers at once, with null when there is no such sprite.</summary>
    public void GetSprite(string? key, Action<Sprite?>? callback)
    {
        if (string.IsNullOrEmpty(key)) callback?.Invoke(null);
        else if (_cache.TryGetValue(key, out var sprite)) callback?.Invoke(sprite);
        else if (_parentDatabase is not null) _parentDatabase.GetSprite(key, callback);
        else
        {
            MissingContent.Report("picture", key);
            callback?.Invoke(null);
        }
    }
}
