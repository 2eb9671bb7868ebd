using Core.Animations.State;
using Core.UI.Buttons;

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

/// <summary>
/// What the player sees of a popup. It plays the animator states "Appear" and "Hide"; its view model, which it makes, does the rest.
/// </summary>
public abstract class PopupView : SceneBehaviourEx, IPopupView
{
    static readonly AnimationRunParams Appear = new(nameof(AnimationNameEnum.Appear), 1), Disappear = new(nameof(AnimationNameEnum.Hide), 1);

    PopupContainerViewModel? _containerViewModel;

    // Not plain events: a listener that fails must not leave the popup standing unseen, in the pointer's way.
    public event Action? AppearAnimationCompleted
    {
        add => AppearAnimationCompletedEvent.AddListener(value!);
        remove => AppearAnimationCompletedEvent.RemoveListener(value!);
    }

    public event Action? HideAnimationCompleted
    {
        add => HideAnimationCompletedEvent.AddListener(value!);
        remove => HideAnimationCompletedEvent.RemoveListener(value!);
    }

    public event Action? CloseButtonClicked;

    // Outputs for the template.
    public EngineEvent BeforeInitEvent { get; } = new();
    public EngineEvent AfterInitEvent { get; } = new();
    public EngineEvent BeforeShowEvent { get; } = new();
    public EngineEvent BeforeHideEvent { get; } = new();
    public EngineEvent AppearAnimationCompletedEvent { get; } = new();
    public EngineEvent HideAnimationCompletedEvent { get; } = new();
    public EngineEvent LockedEvent { get; } = new();
    public EngineEvent UnlockedEvent { get; } = new();

    public virtual string? UID => _containerViewModel?.Uid;

    /// <summary>The one on the same object, unless the template sets another.</summary>
    public AnimatorProxy AnimatorWrapper
    {
        get => field ??= SceneObject.Get<AnimatorProxy>() ?? throw new InvalidOperationException($"The popup \"{SceneObject.Name}\" has no animator proxy.");
        set;
    }

    /// <summary>Pressing one of them closes the popup.</summary>
    protected virtual IEnumerable<BaseButtonEx?> CloseButtons => [];

    public virtual void Init(PopupContainerViewModel container)
    {
        _containerViewModel = container;
        BeforeInitEvent.Invoke();
        AddOnAnimationStateExit(Appear.AnimationName, OnAppearAnimationCompleted);
        AddOnAnimationStateExit(Disappear.AnimationName, OnHideAnimationCompleted);
        container.ViewModel = CreateViewModel(container, container.Regs);
        container.ViewModel.Init();
        foreach (var button in CloseButtons) button?.Clicked += OnClosePopupButtonClicked;
        AfterInit(container);
        AfterInitEvent.Invoke();
        // While it is not shown it must neither be drawn nor stand in the pointer's way.
        SceneObject.SetActive(false);
    }

    public virtual void Show(PopupOpenParams? openParams)
    {
        SceneObject.SetActive(true);
        BeforeShowEvent.Invoke();
        DoBeforeShow(openParams);
        if (!AnimatorWrapper.TryPlayAnimation(Appear)) OnAppearAnimationCompleted();
    }

    public virtual void Hide()
    {
        BeforeHideEvent.Invoke();
        DoBeforeHide();
        if (!AnimatorWrapper.TryPlayAnimation(Disappear)) OnHideAnimationCompleted();
    }

    public virtual void SetLocked(bool isLocked) => (isLocked ? LockedEvent : UnlockedEvent).Invoke();

    public virtual void AddOnAnimationStateEnter(string stateName, Action action) => AnimatorWrapper.AddOnStateEnter(stateName, action);
    public virtual void AddOnAnimationStateExit(string stateName, Action action) => AnimatorWrapper.AddOnStateExit(stateName, action);
    public virtual void RemoveOnAnimationStateExit(string stateName, Action action) => AnimatorWrapper.RemoveOnStateExit(stateName, action);

    /// <summary>Creates the view model, with what it needs from the registry.</summary>
    protected abstract PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs);

    /// <summary>Connects the other buttons. They are destroyed together with the popup, so nothing has to be unsubscribed.</summary>
    protected virtual void AfterInit(PopupContainerViewModel container) { }

    protected virtual void DoBeforeShow(PopupOpenParams? openParams) { }
    protected virtual void DoBeforeHide() { }
    protected virtual void AfterAppearAnimationCompleted() { }
    protected virtual void AfterHideAnimationCompleted() { }
    protected virtual void AfterDestroy() { }

    /// <summary>Each frame.</summary>
    protected virtual void OnUpdateTick(float seconds) { }

    /// <summary>What a close button does.</summary>
    public void OnClosePopupButtonClicked() => CloseButtonClicked?.Invoke();

    protected override void OnUpdate(float delta) => OnUpdateTick(delta);

    protected override void OnDestroyed()
    {
        _containerViewModel?.Uninit();
        AfterDestroy();
    }

    // Starting one animation also ends the other. So the end of an animation only counts if the popup has not been closed or opened again meanwhile.

    void OnAppearAnimationCompleted()
    {
        if (_containerViewModel?.PopupState != PopupStateEnum.ShowCalled) return;
        AppearAnimationCompletedEvent.Invoke();
        AfterAppearAnimationCompleted();
    }

    void OnHideAnimationCompleted()
    {
        if (_containerViewModel?.PopupState != PopupStateEnum.HideCalled) return;
        HideAnimationCompletedEvent.Invoke();
        AfterHideAnimationCompleted();
        // A listener may have opened the popup again.
        if (_containerViewModel.PopupState == PopupStateEnum.HideAnimationCompleted) SceneObject.SetActive(false);
    }
}

public enum PopupStateEnum
{
    None = 0,
    ShowCalled = 1,
    HideCalled = 2,
    AppearAnimationCompleted = 3,
    HideAnimationCompleted = 4,
}
