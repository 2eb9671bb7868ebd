namespace Core.UI.Dragging;

/// <summary>The picture under the finger.</summary>
static class DragIcon
{
    /// <summary>Lies on the plane; over an element it takes that element's turn when it shall lie on surfaces.</summary>
    public static void Follow(this SceneObject icon, PointerEvent pointer, ref RectTransform? plane, bool isOnSurfaces)
    {
        if (isOnSurfaces && pointer.Hovered.OrNull()?.RectTransform is { } surface) plane = surface;
        // On a canvas the place in the world is the pixel.
        icon.Transform.Position = new(pointer.Position, 0);
        if (plane.Exists()) icon.Transform.Rotation = plane.Rotation;
    }
}
