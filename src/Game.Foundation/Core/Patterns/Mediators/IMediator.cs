namespace Core.Patterns.Mediators;

/// <summary>A screen's controller: its components report to it and know nothing of the game.</summary>
public interface IMediator
{
    void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId);
}

public interface IMediatorComponent
{
    MediatorComponentId? ComponentId { get; }
    void Init(IMediator mediator, MediatorComponentId? componentId);

    /// <summary>The mediator's way to address a component.</summary>
    void NotifyComponent(MediatorCommand command);
}

public interface IAvailable
{
    void SetAvailable(bool isAvailable);
}
