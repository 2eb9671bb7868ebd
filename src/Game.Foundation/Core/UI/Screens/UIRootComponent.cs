namespace Core.UI.Screens;

/// <summary>The root canvas of a mode's interface. What showing and hiding it does is connected by its template.</summary>
public class UIRootComponent : SceneBehaviourEx
{
    public required Canvas Canvas { get; init; }

    /// <summary>Under which the mode's screen is placed.</summary>
    public required Transform ContainerTransform { get; init; }

    // Outputs for the template: nothing to do with the component's own life calls of these names.
    public new EngineEvent OnEnabled { get; } = new();
    public new EngineEvent OnDisabled { get; } = new();

    public EngineEvent InteractiveEnabled { get; } = new();
    public EngineEvent InteractiveDisabled { get; } = new();

    public void SetVisible(bool isVisible) => (isVisible ? OnEnabled : OnDisabled).Invoke();

    public void SetInteractive(bool isInteractive) => (isInteractive ? InteractiveEnabled : InteractiveDisabled).Invoke();

    public void SetSortingOrder(int order) => Canvas.SortingOrder = order;
}
