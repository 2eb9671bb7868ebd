using System.Numerics;
using Core.CoreMath;

namespace Core.Utilities;

public static class RectUtils
{
    public static float GetArea(this Rect rect) => rect.Width * rect.Height;
    public static float GetMaxDimension(this Rect rect) => MathF.Max(rect.Width, rect.Height);
    public static float GetMaxDimensionXZ(this BoundsEx bounds) => MathF.Max(bounds.MaxX - bounds.MinX, bounds.MaxZ - bounds.MinZ);

    /// <summary>Around a centre.</summary>
    public static Rect CreateRect(Vector2 position, Vector2 size) => new(position - size / 2, size);

    /// <summary>
    /// The area that both cover. If they only touch, it has no width or no height. If they are apart, it is the empty rectangle at the origin.
    /// </summary>
    public static Rect RectIntersection(Rect rect1, Rect rect2)
    {
        Vector2 min = Vector2.Max(rect1.Min, rect2.Min), max = Vector2.Min(rect1.Max, rect2.Max);
        return max.X < min.X || max.Y < min.Y ? default : new(min, max - min);
    }

    /// <summary>
    /// Cuts a strip as wide as the subtractor off the side where the subtractor lies, and returns the rest. If both centres have the same x, the
    /// strip is as high as the subtractor instead.
    /// </summary>
    /// <param name="thisRect">The rectangle that is cut.</param>
    /// <param name="subtractor">How much to cut off, and on which side.</param>
    /// <param name="slice">The cut: a rectangle without width or height.</param>
    public static Rect RectSubtraction(Rect thisRect, Rect subtractor, out Rect slice)
    {
        Vector2 center = thisRect.Center, side = subtractor.Center;
        if (center.X == side.X)
        {
            float height = thisRect.Height - subtractor.Height;
            bool isLowerKept = center.Y < side.Y;
            slice = new(center.X - subtractor.Width / 2, isLowerKept ? thisRect.Y + height : thisRect.Y + subtractor.Height, subtractor.Width, 0);
            return thisRect with { Y = isLowerKept ? thisRect.Y : slice.Y, Height = height };
        }
        float width = thisRect.Width - subtractor.Width;
        bool isLeftKept = center.X < side.X;
        slice = new(isLeftKept ? thisRect.X + width : thisRect.X + subtractor.Width, center.Y - subtractor.Height / 2, 0, subtractor.Height);
        return thisRect with { X = isLeftKept ? thisRect.X : slice.X, Width = width };
    }
}
