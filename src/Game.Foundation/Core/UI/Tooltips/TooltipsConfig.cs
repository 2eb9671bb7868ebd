namespace Core.UI.Tooltips;

public enum TooltipsProjectConfigKeyEnum
{
    TooltipsConfig = 0,
}

public sealed record TooltipsConfig
{
    /// <summary>Share of the screen's diagonal by which each tooltip that already shows moves a new one towards the middle.</summary>
    public float OffsetMultiplier { get; init; } = 0.01f;

    /// <summary>Share of the screen's width by which it moves in a random direction.</summary>
    public float RandomOffsetMultiplier { get; init; } = 0.02f;

    public float SizeMultiplier { get; init; } = 0.8f;
}

public static class TooltipsConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(TooltipsProjectConfigKeyEnum.TooltipsConfig)] = new TooltipsConfig(),
    };
}
