using System.Numerics;
using Core.CoreMath;
using Core.Utilities;

namespace Core.UI;

/// <summary>
/// Converts between the pixels of the screen (from the bottom left), the units of the canvases, and the world. All canvases are scaled alike.
/// </summary>
public static partial class UIUtils
{
    static readonly List<SceneObject> Hits = [];

    // ---- pixels and units ------------------------------------------------------------------

    /// <summary>The first canvas that is shown, or null.</summary>
    public static Canvas? GetCanvas()
    {
        var canvases = new List<Canvas>();
        EngineHost.Current.Scene.FindAll(canvases);
        return canvases.Find(static canvas => canvas.IsActiveAndEnabled);
    }

    public static Vector2 GetReferenceCanvasResolution() => Canvas.Reference;

    /// <summary>Units of a canvas in one pixel.</summary>
    public static float ScreenToCanvasRatio => Canvas.UnitsPerPixel;

    /// <summary>The screen in units of the canvases.</summary>
    public static Vector2 CanvasSize => Canvas.Size;

    /// <summary>Pixels in one unit of the reference, along each axis.</summary>
    public static Vector2 GetScreenToCanvasRatios() => Screen.Size / Canvas.Reference;

    /// <summary>Width by height.</summary>
    public static float GetCanvasRatio() => Canvas.Size.X / Canvas.Size.Y;

    public static float GetReferenceCanvasRatio() => Canvas.Reference.X / Canvas.Reference.Y;

    /// <summary>The rectangle between two points of the screen, measured from the top left.</summary>
    public static Rect GetScreenRect(Vector2 from, Vector2 to)
    {
        from.Y = Screen.Height - from.Y;
        to.Y = Screen.Height - to.Y;
        return new(Vector2.Min(from, to), Vector2.Abs(to - from));
    }

    /// <summary>Where an element stands, seen from its canvas.</summary>
    public static Vector2 GetPositionToHierarchyRoot(RectTransform rectTransform)
    {
        var sum = Vector2.Zero;
        for (Transform? place = rectTransform; place is not null && place.SceneObject.Get<Canvas>() is null; place = place.Parent)
            if (place is RectTransform) sum += place.LocalPosition.ToVector2XY();
        return sum;
    }

    // ---- the world -------------------------------------------------------------------------

    /// <summary>In units of the canvases, from their middle; the middle itself while no camera looks at the world.</summary>
    public static Vector2 ConvertSceneCoordinatesToCanvasCoordinates(Vector3 worldPoint) =>
        Camera.Active is { } camera ? (camera.WorldToScreen(worldPoint).ToVector2XY() - Screen.Size / 2) * Canvas.UnitsPerPixel : Vector2.Zero;

    /// <inheritdoc cref="ConvertSceneCoordinatesToCanvasCoordinates"/>
    public static Vector2 GetObjectPositionInCanvasCoordinates(SceneObject? thing) =>
        thing.Exists() ? ConvertSceneCoordinatesToCanvasCoordinates(thing.Transform.Position) : Vector2.Zero;

    /// <summary>What a camera sees between two points of the screen: x and y as shares of the screen, z from its near to its far end.</summary>
    public static BoundsEx GetViewportBounds(Camera camera, Vector2 from, Vector2 to)
    {
        Vector2 min = Vector2.Min(from, to) / Screen.Size, max = Vector2.Max(from, to) / Screen.Size;
        return new(min.X, max.X, min.Y, max.Y, camera.Near, camera.Far);
    }

    /// <param name="angle">Radians.</param>
    public static Vector2 GetPerspectiveScreenSize(float angle, float distance)
    {
        float height = MathF.Tan(angle) * distance;
        return new(height * ScreenUtils.ScreenRatioWH, height);
    }

    /// <param name="angles">Degrees.</param>
    public static Vector3 RotateVectorAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        pivot + Vector3.Transform(point - pivot, Angles.FromEuler(angles));

    // ---- what lies under the pointer -------------------------------------------------------

    public static bool PointerIsHoverUINode() => UiPointer.IsOverUi;

    public static bool IsPointerOverUIObject(Vector2 screenPosition) => UiPointer.At(screenPosition) is not null;

    /// <summary>Looks at this canvas only, whatever lies in front of it.</summary>
    public static bool IsPointerOverUIObject(Canvas canvas, Vector2 screenPosition)
    {
        Hits.Clear();
        UiPointer.HitAll(screenPosition, Hits);
        return Hits.Exists(hit => hit.GetInParents<Canvas>() == canvas);
    }
}
