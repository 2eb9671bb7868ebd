using System.Numerics;

namespace Engine;

/// <summary>A small picture for the interface, by name. Most are photographs of models, taken while the game starts or when first needed.</summary>
public sealed class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>The size it was made for, in units of the canvas.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Set by the renderer; null until the picture is ready.</summary>
    public object? Texture { get; set; }

    /// <summary>Its place in that texture, 0 to 1.</summary>
    public Rect Place { get; set; }
}
