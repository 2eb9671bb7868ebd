using Core.UI.Animations;

namespace Core.UI.Popups;

public interface IPopupView : ITransformView
{
    string? UID { get; }

    event Action? AppearAnimationCompleted;
    event Action? HideAnimationCompleted;
    event Action? CloseButtonClicked;

    AnimatorProxy AnimatorWrapper { get; }
    SceneObject SceneObject { get; }

    void Show(PopupOpenParams? openParams);
    void Hide();

    void AddOnAnimationStateEnter(string stateName, Action action);
    void AddOnAnimationStateExit(string stateName, Action action);
    void RemoveOnAnimationStateExit(string stateName, Action action);

    void Init(PopupContainerViewModel container);
    void SetLocked(bool isLocked);
}
