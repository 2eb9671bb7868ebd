using System.Numerics;

namespace Core.UI;

public static partial class UIUtils
{
    /// <summary>Whether the interface lies over this pixel of the screen, and its foremost element there.</summary>
    public static bool IsHoverUI(Vector2 pointerPositionScreen, out SceneObject? hoveredObjectUI)
    {
        hoveredObjectUI = UiPointer.At(pointerPositionScreen);
        return hoveredObjectUI is not null;
    }
}
