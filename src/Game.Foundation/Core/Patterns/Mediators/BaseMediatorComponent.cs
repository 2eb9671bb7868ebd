using Core.UI;

namespace Core.Patterns.Mediators;

/// <summary>A part of a screen that tells its mediator what the player did. It does nothing before the mediator has initialised it.</summary>
public abstract class BaseMediatorComponent : SceneBehaviourEx, IMediatorComponent
{
    /// <summary>The id that the template gives, for when the mediator gives none.</summary>
    public string ComponentStringId { get; set; } = "";

    public MediatorComponentId? ComponentId { get; private set; }

    protected IMediator? Mediator { get; private set; }

    public void Init(IMediator mediator, MediatorComponentId? componentId)
    {
        ComponentId = componentId ?? (ComponentStringId.Length > 0 ? new(ComponentStringId) : null);
        Mediator = mediator;
        AfterInit(mediator, componentId);
    }

    public virtual void NotifyComponent(MediatorCommand command) { }

    /// <param name="mediator">The mediator.</param>
    /// <param name="componentId">The id as the mediator gave it.</param>
    protected virtual void AfterInit(IMediator mediator, MediatorComponentId? componentId) { }
}
