namespace Core.UI.Buttons;

/// <summary>A button with a presenter that lives as long as the button is shown.</summary>
public abstract class ButtonView : SceneBehaviourEx, IButtonView
{
    public virtual event Action? Clicked;

    public required BaseButtonEx Button { get; init; }

    /// <summary>Set by the subclass that has one.</summary>
    protected IPresenterDisposable? Presenter { get; set; }

    protected abstract void AfterAwake();
    protected abstract void AfterEnable();
    protected abstract void AfterDisable();

    protected override void OnCreated()
    {
        Button.Clicked += OnButtonClicked;
        AfterAwake();
    }

    protected override void OnEnabled()
    {
        Presenter?.Init();
        AfterEnable();
    }

    protected override void OnDisabled()
    {
        Presenter?.Uninit();
        AfterDisable();
    }

    protected override void OnDestroyed() => Button.Clicked -= OnButtonClicked;

    void OnButtonClicked() => Clicked?.Invoke();
}
