using System.Numerics;

namespace Engine;

/// <summary>A small picture for the interface, by name. Most are photographs of models, each taken when it is first shown.</summary>
public sealed class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>The size it was made for, in units of the canvas.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Set by the renderer. To ask for it takes the photograph, unless that has been done before.</summary>
    public object? Texture
    {
        get
        {
            if (!IsTaken) Take?.Invoke();
            return field;
        }
        set => (field, IsTaken) = (value, true);
    }

    /// <summary>Its place in that texture, 0 to 1.</summary>
    public Rect Place { get; set; }

    public bool IsTaken { get; private set; }

    internal Action? Take { get; set; }
}
