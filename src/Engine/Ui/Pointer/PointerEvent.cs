using System.Numerics;

namespace Engine;

/// <summary>One press of the pointer, from going down to being released.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }
    public int Button { get; internal set; }

    /// <summary>The object that got the press, and will get the release.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>What lies under the pointer now.</summary>
    public SceneObject? Hovered { get; internal set; }

    public SceneObject? Dragged { get; internal set; }
    public bool IsDragging => Dragged is not null;
}
