using Core.UI.Visibility;

namespace Core.UI.Elements;

/// <summary>A part of the interface that features show or lock.</summary>
public class UIViewElement : SceneBehaviourEx
{
    public required CanvasGroup CanvasGroup { get; init; }
    public UIElementTypeEnum ElementType { get; init; }

    // Outputs for the template.
    public EngineEvent BeforeAppear { get; } = new();
    public EngineEvent AfterAppear { get; } = new();
    public EngineEvent BeforeHide { get; } = new();
    public EngineEvent AfterHide { get; } = new();

    public void SetInteractable(bool isInteractable)
    {
        CanvasGroup.IsInteractable = isInteractable;
        CanvasGroup.BlocksPointer = isInteractable;
    }

    /// <summary>The change itself is always immediate. For an animated request the callback runs before the last event, otherwise after it.</summary>
    public void SetVisible(VisibilityParams visibility)
    {
        var (before, after) = visibility.IsVisible ? (BeforeAppear, AfterAppear) : (BeforeHide, AfterHide);
        before.Invoke();
        CanvasGroup.Alpha = visibility.IsVisible ? 1 : 0;
        if (visibility.IsAnimated) visibility.Callback?.Invoke();
        after.Invoke();
        if (!visibility.IsAnimated) visibility.Callback?.Invoke();
    }
}

public enum UIElementTypeEnum
{
    None = 0,
    SettingsBtn = 1,
    CarriersBtn = 2,
    UnitsBtn = 3,
    SheltersBtn = 4,
    PassiveBtn = 5,
    TasksBtn = 6,
    ChaptersBtn = 7,
    GrenadeBtn = 8,
}
