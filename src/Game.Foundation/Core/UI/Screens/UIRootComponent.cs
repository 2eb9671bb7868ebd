namespace Core.UI.Screens;

/// <summary>The root canvas of a mode's interface, or of the popups. Its template decides what happens when it is shown or hidden.</summary>
public class UIRootComponent : SceneBehaviourEx
{
    public required Canvas Canvas { get; init; }

    /// <summary>Under which the mode's screen or the popups are placed.</summary>
    public required Transform ContainerTransform { get; init; }

    // Outputs for the template. They only share their names with the lifecycle methods of components.
    public new EngineEvent OnEnabled { get; } = new();
    public new EngineEvent OnDisabled { get; } = new();

    public EngineEvent InteractiveEnabled { get; } = new();
    public EngineEvent InteractiveDisabled { get; } = new();

    public void SetVisible(bool isVisible) => (isVisible ? OnEnabled : OnDisabled).Invoke();

    public void SetInteractive(bool isInteractive) => (isInteractive ? InteractiveEnabled : InteractiveDisabled).Invoke();

    public void SetSortingOrder(int order) => Canvas.SortingOrder = order;
}
