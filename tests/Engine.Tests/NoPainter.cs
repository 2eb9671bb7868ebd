using System.Numerics;

namespace Engine.Tests;

/// <summary>Draws nothing, and only adds up how much the triangles cover.</summary>
sealed class NoPainter : IUiPainter
{
    public float Area { get; private set; }

    public void Place(Matrix3x2 toScreen, float alpha, Rect? clip) { }
    public void Plate(Rect rect, PlateStyle style, Color tint) { }
    public void Picture(Rect rect, Sprite sprite, Color tint) { }
    public void Mask(Rect rect, Sprite sprite) { }
    public void PictureOutsideMask(Rect rect, Sprite sprite, Color tint) { }
    public void Text(TextLayout text, Vector2 topLeft, Color tint, TextStyle style) { }

    public void Triangles(ReadOnlySpan<(Vector2 Place, Color Color)> corners)
    {
        for (int i = 0; i < corners.Length; i += 3)
        {
            Vector2 a = corners[i + 1].Place - corners[i].Place, b = corners[i + 2].Place - corners[i].Place;
            Area += MathF.Abs(a.X * b.Y - a.Y * b.X) / 2;
        }
    }
}
