using System.Numerics;

namespace Engine;

/// <summary>Something that is drawn in the rectangle of its object on a canvas.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplied with all it draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Catches the pointer. Only marked elements do, so that a decoration never covers a button or the world.</summary>
    public bool IsPointerTarget { get; set; }

    /// <summary>Where its rectangle touches the edge of the game's screen, it is drawn on, up to the edge of the window.</summary>
    public bool GoesBeyondScreen { get; set; }

    /// <summary>What it has to fill, in its own space.</summary>
    protected Rect FilledRect
    {
        get
        {
            if (!GoesBeyondScreen || Screen.Edge is null) return RectTransform!.Rect;
            var reach = Screen.ReachWindow(RectTransform!.ScreenRect);
            Vector3 from = Transform.ToLocalPoint(new(reach.Min, 0)), to = Transform.ToLocalPoint(new(reach.Max, 0));
            return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);
        }
    }

    /// <summary>Whether a point, in its own space, lies on it: by default, anywhere in <see cref="FilledRect"/>.</summary>
    protected internal virtual bool Hits(Vector2 point) => FilledRect.Contains(point);

    /// <summary>Draws itself, in its own space: <see cref="FilledRect"/>.</summary>
    protected internal abstract void Paint(IUiPainter painter);
}
