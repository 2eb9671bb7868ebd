using Core.Patterns.Mediators;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

/// <summary>Reports the clicks of a button that knows no more than that.</summary>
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
