namespace Core.UI.Popups;

/// <summary>The steps in the life of a popup, as the event bus tells them.</summary>
public enum PopupStateChangeEnum
{
    None = 0,
    BeforeShowCalled = 1,
    AfterShowCalled = 2,
    AfterAppearAnimationEnd = 3,
    BeforeHide = 10,
    AfterHide = 11,
    AfterHideAnimationEnd = 12,
}
