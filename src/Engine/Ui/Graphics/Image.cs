namespace Engine;

/// <summary>A sprite in its rectangle, as large as its proportions allow. Without one nothing is drawn.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Gives the rectangle the size that the sprite was made for.</summary>
    public void SetNativeSize()
    {
        if (Sprite is not null) RectTransform!.SetSize(Sprite.Size);
    }

    protected internal override void Paint(IUiPainter painter)
    {
        if (Sprite is null) return;
        var rect = RectTransform!.Rect;
        if (Sprite.Size is { X: > 0, Y: > 0 } size)
        {
            float scale = MathF.Min(rect.Width / size.X, rect.Height / size.Y);
            rect = new(rect.Center - size * scale / 2, size * scale);
        }
        Show(painter, rect, Sprite);
    }

    protected virtual void Show(IUiPainter painter, Rect place, Sprite sprite) => painter.Picture(place, sprite, Color);
}
