using System.Numerics;

namespace Engine;

/// <summary>A small picture for the interface, by name. Sprites are photographs of models, taken when the game starts.</summary>
public sealed class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>In units of the canvas, as the picture was meant.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Where the renderer keeps it; null until it is there.</summary>
    public object? Texture { get; set; }

    /// <summary>Its place in that texture, 0 to 1.</summary>
    public Rect Place { get; set; }
}
