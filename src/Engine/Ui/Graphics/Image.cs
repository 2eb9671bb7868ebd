namespace Engine;

public enum ImageFill { Whole, FromLeft, FromBottom, Pie }

/// <summary>A sprite in its rectangle. Without one nothing is drawn.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageFill Fill { get; set; }

    /// <summary>The share of the picture that is shown, for the fills that leave something out.</summary>
    public float FillAmount { get; set; } = 1;

    public bool KeepsProportions { get; set; } = true;

    /// <summary>Gives the rectangle the size that the sprite was made for.</summary>
    public void SetNativeSize()
    {
        if (Sprite != null) RectTransform!.SetSize(Sprite.Size);
    }

    protected internal override void Paint(IUiPainter painter)
    {
        if (Sprite is null || FillAmount <= 0) return;
        var rect = RectTransform!.Rect;
        if (KeepsProportions && Sprite.Size is { X: > 0, Y: > 0 } size)
        {
            float scale = MathF.Min(rect.Width / size.X, rect.Height / size.Y);
            rect = new(rect.Center - size * scale / 2, size * scale);
        }
        float share = MathF.Min(FillAmount, 1);
        switch (Fill)
        {
            case ImageFill.FromLeft: Part(rect with { Width = rect.Width * share }, new(0, 0, share, 1)); break;
            case ImageFill.FromBottom: Part(rect with { Height = rect.Height * share }, new(0, 0, 1, share)); break;
            case ImageFill.Pie when share < 1: painter.PicturePie(rect, Sprite, Color, share); break;
            default: Part(rect, new(0, 0, 1, 1)); break;
        }

        void Part(Rect place, Rect part) => Show(painter, place, Sprite, part);
    }

    /// <summary>Draws the part of the sprite that is to be seen.</summary>
    protected virtual void Show(IUiPainter painter, Rect place, Sprite sprite, Rect part) => painter.Picture(place, sprite, Color, part);
}
