using System.Numerics;

namespace Engine;

/// <summary>Draws on a canvas, back to front. Rectangles are in the space given last by <see cref="Place"/>.</summary>
public interface IUiPainter
{
    /// <summary>Where and how the following is drawn.</summary>
    /// <param name="toScreen">From the element's own space to pixels, y up.</param>
    /// <param name="clip">In pixels; null for no clipping.</param>
    void Place(Matrix3x2 toScreen, float alpha, Rect? clip);

    void Plate(Rect rect, PlateStyle style, Color tint);

    void Picture(Rect rect, Sprite sprite, Color tint);

    /// <summary>Sets the picture whose shape <see cref="PictureOutsideMask"/> leaves out from now on.</summary>
    void Mask(Rect rect, Sprite sprite);

    void PictureOutsideMask(Rect rect, Sprite sprite, Color tint);

    void Text(TextLayout text, Vector2 topLeft, Color tint, TextStyle style);

    /// <summary>Plain coloured triangles, three corners each.</summary>
    void Triangles(ReadOnlySpan<(Vector2 Place, Color Color)> corners);
}
