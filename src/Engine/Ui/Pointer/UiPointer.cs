using System.Numerics;

namespace Engine;

/// <summary>Tells code that handles the pointer in the world which element of the interface lies under it.</summary>
public static class UiPointer
{
    /// <summary>How many pixels the pointer may tremble before a press becomes a drag.</summary>
    public static float DragThreshold => 0.012f * Screen.Height;

    /// <summary>The foremost pointer target in this frame, or null over the open world.</summary>
    public static SceneObject? Hovered => EngineHost.Current.Ui.Pointer.Hovered.OrNull();

    public static bool IsOverUi => Hovered is not null;

    /// <summary>
    /// The player pressed the same place again just after something new had come up there, and meant what was there before. Or he couldn't see yet what
    /// his last press did.
    /// </summary>
    public static bool IsTooSoon => EngineHost.Current.Ui.Pointer.IsTooSoon;

    /// <summary>The foremost pointer target at a pixel of the screen, or null. Under the pointer it is the one found for this frame.</summary>
    public static SceneObject? At(Vector2 pixel) => pixel == EngineHost.Current.Input.Pointer ? Hovered : EngineHost.Current.Ui.Hit(pixel);

    /// <summary>Whether the player can touch the element: its middle is on the screen, and nothing lies in front of it but its own parts.</summary>
    public static bool Reaches(SceneObject element)
    {
        var middle = element.RectTransform!.ScreenRect.Center;
        return Screen.SafeArea.Contains(middle) && EngineHost.Current.Ui.Hit(middle) is { } hit && hit.Transform.IsWithin(element.Transform);
    }

    /// <summary>All pointer targets at a pixel of the screen, foremost first.</summary>
    public static void HitAll(Vector2 pixel, List<SceneObject> found) => EngineHost.Current.Ui.HitAll(pixel, found);
}
