namespace Core.UI.Popups;

/// <summary>
/// The logic of a popup. Its states follow each other: show called, appeared, hide called, gone, and so on with the next show. Subclasses override
/// the hooks. Those for showing get the caller's parameters, which may be null; those for hiding never get null.
/// </summary>
public abstract class PopupViewModel : IDisposable
{
    // Every opening since the last hide. Each of their callers waits for its own after-hide action.
    readonly List<PopupOpenParams> _openings = [];

    readonly Subscriptions _watched = new();

    protected PopupViewModel(PopupContainerViewModel container, IPopupView view, ILogsService logsService, IEventBus eventBus)
    {
        (ContainerModel, View, LogsService, EventBusInst) = (container, view, logsService, eventBus);
        container.ViewModel = this;
        view.AppearAnimationCompleted += OnAppearAnimationCompleted;
        view.HideAnimationCompleted += OnHideAnimationCompleted;
        view.CloseButtonClicked += OnCloseClicked;
    }

    public PopupStateEnum PopupState { get; private set; }

    public bool IsActive => PopupState is PopupStateEnum.ShowCalled or PopupStateEnum.AppearAnimationCompleted;

    protected PopupContainerViewModel ContainerModel { get; }
    protected IPopupView View { get; }
    protected ILogsService LogsService { get; }
    protected IEventBus EventBusInst { get; }

    /// <summary>Those of the last show.</summary>
    protected PopupOpenParams OpenParams { get; private set; } = new();

    public void Init() => InitImpl();

    public void Show(PopupOpenParams? openParams)
    {
        SetState(PopupStateEnum.ShowCalled);
        OpenParams = openParams ?? new();
        _openings.Remove(OpenParams);
        _openings.Add(OpenParams);

        Tell(PopupStateChangeEnum.BeforeShowCalled);
        openParams?.BeforeShow();
        BeforeShowImpl(openParams);

        View.Show(openParams);
        ShowImpl(openParams);

        Tell(PopupStateChangeEnum.AfterShowCalled);
        openParams?.AfterShow();
        AfterShowImpl(openParams);

        ContainerModel.BringToFrontLayer();
        EventBusInst.Fire(new PopupGameEvents.PopupOpenedEvent(ContainerModel.PopupType));
    }

    /// <summary>Closes the popup; a second tap on its close button changes nothing.</summary>
    public void Hide()
    {
        if (!IsActive) return;
        SetState(PopupStateEnum.HideCalled);
        try
        {
            Tell(PopupStateChangeEnum.BeforeHide);
            OpenParams.BeforeHide(OpenParams, View);
            BeforeHideImpl(OpenParams);

            View.Hide();
            HideImpl();
        }
        catch
        {
            // Its buttons no longer answer, so it must not stay.
            View.SceneObject.SetActive(false);
            throw;
        }
        finally
        {
            // Commands wait for this, whatever went wrong above.
            Tell(PopupStateChangeEnum.AfterHide);
            PopupOpenParams[] openings = [.. _openings];
            _openings.Clear();
            foreach (var opening in openings) opening.AfterHide();
            AfterHideCalledImpl();
        }
    }

    public void Uninit()
    {
        _watched.Dispose();
        AfterUninit();
    }

    public void SetState(PopupStateEnum state) => PopupState = state;

    public virtual void Dispose()
    {
        View.AppearAnimationCompleted -= OnAppearAnimationCompleted;
        View.HideAnimationCompleted -= OnHideAnimationCompleted;
        GC.SuppressFinalize(this);
    }

    /// <summary>Subscribes to something that outlives the popup, until the popup is destroyed. Its own view needs no unsubscribing.</summary>
    protected void Watch<THandler>(Action<THandler> subscribe, Action<THandler> unsubscribe, THandler handler) where THandler : Delegate =>
        _watched.Add(subscribe, unsubscribe, handler);

    protected virtual void OnCloseClicked() => Hide();
    protected virtual void InitImpl() { }
    protected virtual void BeforeShowImpl(PopupOpenParams? openParams) { }
    protected virtual void ShowImpl(PopupOpenParams? openParams) { }
    protected virtual void AfterShowImpl(PopupOpenParams? openParams) { }
    protected virtual void AfterAppearAnimationCompleted(PopupOpenParams openParams) { }
    protected virtual void BeforeHideImpl(PopupOpenParams openParams) { }
    protected virtual void HideImpl() { }
    protected virtual void AfterHideCalledImpl() { }
    protected virtual void AfterHideAnimationCompleted(PopupOpenParams openParams) { }
    protected virtual void AfterUninit() { }

    void OnAppearAnimationCompleted()
    {
        SetState(PopupStateEnum.AppearAnimationCompleted);
        Tell(PopupStateChangeEnum.AfterAppearAnimationEnd);
        AfterAppearAnimationCompleted(OpenParams);
    }

    void OnHideAnimationCompleted()
    {
        SetState(PopupStateEnum.HideAnimationCompleted);
        Tell(PopupStateChangeEnum.AfterHideAnimationEnd);
        AfterHideAnimationCompleted(OpenParams);
    }

    void Tell(PopupStateChangeEnum change) => EventBusInst.Fire(new PopupGameEvents.PopupStateChanged(ContainerModel.PopupType, change));
}

/// <summary>
/// Makes the view model of a popup, so that its view needs to know none of the services behind it. Bound in the registry under its own class.
/// </summary>
public abstract class PopupPresenterFactory
{
    public abstract PopupViewModel Create(IPopupView view, PopupContainerViewModel container);
}
