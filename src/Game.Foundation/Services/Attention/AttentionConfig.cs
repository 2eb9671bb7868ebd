using Gameplay.Conditions;

namespace Services.Attention;

public sealed record AttentionConfig
{
    /// <summary>The mark is visible exactly while it passes.</summary>
    public GameConditionConfig? Condition { get; init; }
}
