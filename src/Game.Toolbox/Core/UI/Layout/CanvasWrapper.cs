namespace Core.UI.Layout;

/// <summary>A switch for a whole canvas.</summary>
public sealed class CanvasWrapper : Component
{
    public required Canvas Canvas { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    public void SetVisible(bool isVisible) => Canvas.Enabled = isVisible;

    public void SetInteractive(bool isInteractive)
    {
        CanvasGroup.IsInteractable = isInteractive;
        CanvasGroup.BlocksPointer = isInteractive;
    }

    public void SetVisibleAndInteractive(bool isOn)
    {
        SetVisible(isOn);
        SetInteractive(isOn);
    }
}
