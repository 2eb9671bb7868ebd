using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>Seconds, and not to be changed from outside.</summary>
public sealed record Merge2UIConfig
{
    [JsonSkip] public float OrderHideDuration { get; init; } = 0.6f;
    [JsonSkip] public float OrderShowDuration { get; init; } = 1;
    [JsonSkip] public float OrderShowWait { get; init; } = 0.1f;

    /// <summary>From one order's appearance to the next one's.</summary>
    [JsonSkip] public float OrderShowDelayStep { get; init; } = 0.04f;
}
