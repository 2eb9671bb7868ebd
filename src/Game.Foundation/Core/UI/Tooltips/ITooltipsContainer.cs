namespace Core.UI.Tooltips;

/// <summary>The canvas that all tooltips lie on.</summary>
public interface ITooltipsContainer
{
    Transform Container { get; }
}

public sealed class TooltipsContainer : SceneBehaviourEx, ITooltipsContainer
{
    public required Transform Container { get; init; }
}
