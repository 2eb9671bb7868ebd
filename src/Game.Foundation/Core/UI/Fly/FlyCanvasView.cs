namespace Core.UI.Fly;

/// <summary>The canvas on which rewards fly.</summary>
public sealed class FlyCanvasView : SceneBehaviourEx
{
    public required Transform Container { get; init; }
}
