namespace Engine;

/// <summary>All sprites by name, whatever the letter case.</summary>
public sealed class Sprites
{
    readonly Dictionary<string, SpriteModel> _byName = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyCollection<SpriteModel> All => _byName.Values;

    public void Add(SpriteModel model) => _byName[model.Sprite.Name] = model;

    public Sprite? Find(ReadOnlySpan<char> name) =>
        _byName.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var model) ? model.Sprite : null;
}
