namespace Core.UI.Buttons;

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
