using System.Numerics;

namespace Engine;

/// <summary>Something that is drawn in the rectangle of its object on a canvas.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplied with all it draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Catches the pointer. Only marked elements do, so that a decoration never covers a button or the world.</summary>
    public bool IsPointerTarget { get; set; }

    /// <summary>Is also seen around the screen where the window is larger. A side that lies on the screen's edge goes on to the window's.</summary>
    public bool GoesBeyondScreen { get; set; }

    /// <summary>What it has to fill, in its own space.</summary>
    protected Rect FilledRect
    {
        get
        {
            if (!GoesBeyondScreen || Screen.Edge is not { } edge) return RectTransform!.Rect;
            Rect own = RectTransform!.ScreenRect, window = Screen.Window;
            Vector3 min = new(Reach(own.X, edge.X, window.X), Reach(own.Y, edge.Y, window.Y), 0);
            Vector3 max = new(Reach(own.MaxX, edge.MaxX, window.MaxX), Reach(own.MaxY, edge.MaxY, window.MaxY), 0);
            Vector3 from = Transform.ToLocalPoint(min), to = Transform.ToLocalPoint(max);
            return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);

            static float Reach(float side, float edge, float window) => MathF.Abs(side - edge) < 1 ? window : side;
        }
    }

    /// <summary>Whether a point of its own space is on it; its whole rectangle unless it has another form.</summary>
    protected internal virtual bool Hits(Vector2 point) => RectTransform!.Rect.Contains(point);

    /// <summary>Draws itself, in its own space: <see cref="FilledRect"/>.</summary>
    protected internal abstract void Paint(IUiPainter painter);
}
