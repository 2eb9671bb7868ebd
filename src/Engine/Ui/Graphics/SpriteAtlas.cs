namespace Engine;

/// <summary>Sprites that belong together.</summary>
public sealed record SpriteAtlas(string Name, IReadOnlyList<Sprite> Sprites);
