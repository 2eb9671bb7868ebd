using System.Numerics;

namespace Engine;

/// <summary>What the interface has under the pointer, for those who play in the world behind it.</summary>
public static class UiPointer
{
    /// <summary>How many pixels the pointer may tremble before a press becomes a drag.</summary>
    public static float DragThreshold => 0.012f * Screen.Height;

    /// <summary>The foremost pointer target in this frame, or null over the open world.</summary>
    public static SceneObject? Hovered => EngineHost.Current.Ui.Pointer.Hovered.OrNull();

    public static bool IsOverUi => Hovered != null;

    /// <summary>Something new had only just come up where the player pressed twice: the second press was meant for what was there before.</summary>
    public static bool IsTooSoon => EngineHost.Current.Ui.Pointer.IsTooSoon;

    /// <summary>The foremost pointer target at a pixel of the screen, or null. Under the pointer it is the one found for this frame.</summary>
    public static SceneObject? At(Vector2 pixel) => pixel == EngineHost.Current.Input.Pointer ? Hovered : EngineHost.Current.Ui.Hit(pixel);

    /// <summary>Whether a finger can touch the element: in its middle, on the screen, nothing lies in front of it but what belongs to it.</summary>
    public static bool Reaches(SceneObject element)
    {
        var middle = element.RectTransform!.ScreenRect.Center;
        return Screen.SafeArea.Contains(middle) && EngineHost.Current.Ui.Hit(middle) is { } hit && hit.Transform.IsWithin(element.Transform);
    }

    /// <summary>All pointer targets at a pixel of the screen, foremost first.</summary>
    public static void HitAll(Vector2 pixel, List<SceneObject> found) => EngineHost.Current.Ui.HitAll(pixel, found);
}
