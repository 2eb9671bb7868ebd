using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Buttons;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

public interface INavButtonView : IAvailable
{
    event Action? Clicked;
    event Action? ClickedWhenNotAvailable;
}

public interface IOpenSettingsButtonView : INavButtonView;

public sealed class OpenSettingsButtonView : NavButtonView, IOpenSettingsButtonView;

/// <summary>A button of the navigation bar. While it is not available another one can take its place and explain why.</summary>
public class NavButtonView : SceneBehaviourEx, INavButtonView
{
    public event Action? Clicked;
    public event Action? ClickedWhenNotAvailable;

    public required BaseButtonEx Button { get; init; }
    public BaseButtonEx? NotAvailableButton { get; init; }

    // Outputs for the template.
    public EngineEvent Available { get; } = new();
    public EngineEvent NotAvailable { get; } = new();

    public void SetAvailable(bool isAvailable)
    {
        Button.IsInteractive = isAvailable;
        NotAvailableButton?.IsInteractive = !isAvailable;
        (isAvailable ? Available : NotAvailable).Invoke();
    }

    protected override void OnCreated()
    {
        Button.Clicked += () => Clicked?.Invoke();
        NotAvailableButton?.Clicked += () => ClickedWhenNotAvailable?.Invoke();
    }
}

/// <summary>Reports the clicks of a button that does nothing else.</summary>
public sealed class NavButtonMediatorViewModel : IMediatorComponent
{
    IMediator _mediator;

    public NavButtonMediatorViewModel(IMediator mediator, INavButtonView view, MediatorComponentId componentId)
    {
        (_mediator, ComponentId) = (mediator, componentId);
        view.Clicked += () => _mediator.Notify(this, new(MediatorCommandType.ButtonClicked), ComponentId);
    }

    public MediatorComponentId? ComponentId { get; private set; }

    public void Init(IMediator mediator, MediatorComponentId? componentId) => (_mediator, ComponentId) = (mediator, componentId);
    public void NotifyComponent(MediatorCommand command) { }
}

public sealed class NavBarButtonMediatorComponent : ButtonMediatorComponent;

/// <summary>The button that changes the multiplier.</summary>
public sealed class MultiplierNavBarMediatorButtonView : ButtonMediatorComponent;
