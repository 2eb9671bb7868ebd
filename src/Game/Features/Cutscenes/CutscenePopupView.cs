using Client.Gameplay;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Features.Consent;
using Services.Database.DbContext;

namespace Features.Cutscenes;

public interface ICutscenePopupView : IPopupView
{
    /// <summary>Receives the cutscene.</summary>
    Transform ContentRoot { get; }

    event Action? MainButtonClicked;
    event Action? SkipClicked;

    void SetInteractive(bool isInteractive);

    /// <param name="progressElapsedNormalized">What is left of the slide, from 1 to 0.</param>
    void SetSlideProgress(float progressElapsedNormalized);

    void SetNextLabelVisible(bool isVisible);
}

public sealed class CutscenePopupView : PopupView, ICutscenePopupView
{
    bool _isLeaving, _isFading;

    public event Action? MainButtonClicked;
    public event Action? SkipClicked;

    public required Transform ContentRoot { get; init; }

    /// <summary>Skips.</summary>
    public required BaseButtonEx CloseButton { get; init; }

    public required BaseButtonEx MainButton { get; init; }

    /// <summary>Shown while skipping is possible.</summary>
    public Transform? SkipLiveView { get; init; }

    // Outputs for the template.
    public EngineEventFloat SlideProgressElapsedNormalized { get; } = new();
    public EngineEvent NextLabelVisible { get; } = new();
    public EngineEvent NextLabelHidden { get; } = new();

    IGameplayActivity Gameplay => field ??= GlobalRegs.Regs.Need<IGameplayActivity>();
    IPopupsService Popups => field ??= GlobalRegs.Regs.Need<IPopupsService>();

    /// <summary>Not while a window is open: the change may be waiting for it to close, and the player can't close it under the page.</summary>
    bool IsWaitedFor => Gameplay.IsSceneChanging && Popups.VisiblePopupOrNull is null;

    /// <summary>The page stays until the next room or mode is ready behind it.</summary>
    public override void Hide()
    {
        SetSkipVisible(false);
        NextLabelHidden.Invoke();
        _isLeaving = true;
    }

    public void SetInteractive(bool isInteractive) => MainButton.IsInteractive = isInteractive;
    public void SetSlideProgress(float progressElapsedNormalized) => SlideProgressElapsedNormalized.Invoke(progressElapsedNormalized);
    public void SetNextLabelVisible(bool isVisible) => (isVisible ? NextLabelVisible : NextLabelHidden).Invoke();

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new CutscenePopupViewModel(
        container, this, regs.Config<CutscenesConfig>(CutscenesProjectConfigKeyEnum.Cutscenes),
        regs.Need<IDatabaseService>(), regs.Need<IUserConsentService>(), regs.Need<IEventBus>(), regs.Need<ILogsService>());

    protected override void AfterInit(PopupContainerViewModel container)
    {
        CloseButton.Clicked += OnSkipClicked;
        MainButton.Clicked += () => MainButtonClicked?.Invoke();
    }

    protected override void DoBeforeShow(PopupOpenParams? openParams)
    {
        _isLeaving = _isFading = false;
        SetSkipVisible(false);
    }

    protected override void AfterAppearAnimationCompleted() => SetSkipVisible(true);

    protected override void OnUpdateTick(float seconds)
    {
        if (_isFading)
        {
            // Stays on top of a dialog that has opened meanwhile, so that the new room and the dialog appear together.
            Transform.SetAsLastSibling();
        }
        else if (_isLeaving && !IsWaitedFor)
        {
            _isFading = true;
            base.Hide();
        }
    }

    void OnSkipClicked()
    {
        SkipClicked?.Invoke();
        OnClosePopupButtonClicked();
    }

    void SetSkipVisible(bool isVisible)
    {
        CloseButton.SceneObject.SetActive(isVisible);
        SkipLiveView?.SceneObject.SetActive(isVisible);
    }
}
