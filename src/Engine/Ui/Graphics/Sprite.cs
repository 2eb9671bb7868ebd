using System.Numerics;

namespace Engine;

/// <summary>A small picture for the interface, by name. Most are photographs of models, each taken when it is first shown.</summary>
public sealed class Sprite(string name, Vector2 size)
{
    public string Name { get; } = name;

    /// <summary>The size it was made for, in units of the canvas.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Set by the renderer. To ask for it takes the photograph, unless that has been done before. Null if it can't be taken.</summary>
    public object? Texture
    {
        get
        {
            if (Take is { } take)
            {
                // Only one try: it would fail again in every frame.
                Take = null;
                try { take(); }
                catch (Exception error) { EngineConsole.Error($"The picture \"{Name}\" can't be taken.", error); }
            }
            return field;
        }
        set => (field, Take) = (value, null);
    }

    /// <summary>Its place in that texture, 0 to 1.</summary>
    public Rect Place { get; set; }

    public bool IsTaken => Take is null;

    /// <summary>Takes the photograph. Null once that has been done, and for a picture that comes as a file.</summary>
    internal Action? Take { get; set; }
}
