namespace Core.UI.Popups;

public enum PopupStateEnum
{
    None = 0,
    ShowCalled = 1,
    HideCalled = 2,
    AppearAnimationCompleted = 3,
    HideAnimationCompleted = 4,
}
