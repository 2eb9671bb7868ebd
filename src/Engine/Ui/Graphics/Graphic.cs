using System.Numerics;

namespace Engine;

/// <summary>Something that is drawn in the rectangle of its object on a canvas.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplied with all it draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Catches the pointer. Only marked elements do, so that a decoration never covers a button or the world.</summary>
    public bool IsPointerTarget { get; set; }

    /// <summary>Whether a point of its own space is on it; its whole rectangle unless it has another form.</summary>
    protected internal virtual bool Hits(Vector2 point) => RectTransform!.Rect.Contains(point);

    /// <summary>Draws itself, in its own space: <see cref="RectTransform.Rect"/>.</summary>
    protected internal abstract void Paint(IUiPainter painter);
}
