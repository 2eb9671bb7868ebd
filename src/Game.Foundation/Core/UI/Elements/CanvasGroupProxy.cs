namespace Core.UI.Elements;

/// <summary>Shows or hides a part of the interface without switching it off.</summary>
public sealed class CanvasGroupProxy : Component
{
    public required CanvasGroup CanvasGroup { get; init; }

    public void SetVisible(bool isVisible) => CanvasGroup.Alpha = isVisible ? 1 : 0;

    public void SetVisibleAndInteractive(bool isVisible)
    {
        SetVisible(isVisible);
        CanvasGroup.IsInteractable = isVisible;
        CanvasGroup.BlocksPointer = isVisible;
    }
}
