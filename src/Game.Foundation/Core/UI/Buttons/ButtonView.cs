namespace Core.UI.Buttons;

public interface IButtonView
{
    event Action? Clicked;
}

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

/// <summary>Lets a feature listen to a button without knowing it.</summary>
public class BasicButtonView : SceneBehaviourEx, IButtonView
{
    public event Action? Clicked;

    public required BaseButtonEx Button { get; init; }

    public void SetInteractable(bool isInteractable) => Button.IsInteractive = isInteractable;

    protected override void OnEnabled() => Button.Clicked += OnButtonClicked;
    protected override void OnDisabled() => Button.Clicked -= OnButtonClicked;

    void OnButtonClicked() => Clicked?.Invoke();
}
