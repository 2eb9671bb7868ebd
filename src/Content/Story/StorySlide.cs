namespace Content.Story;

/// <summary>What a slide player needs: what it switches on, and what moves in it. Whoever it switches on begins at their places before the motion.</summary>
public sealed class StorySlide : Component
{
    public required IReadOnlyList<StoryStep> Steps { get; init; }
    public required IReadOnlyList<Action> Beginnings { get; init; }

    /// <summary>Seconds.</summary>
    public float Length => Steps.Max(static step => step.At + step.Length);

    protected override void OnEnabled()
    {
        foreach (var begin in Beginnings) begin();
    }
}
