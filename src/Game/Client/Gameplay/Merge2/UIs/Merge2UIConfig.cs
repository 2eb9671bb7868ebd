namespace Client.Gameplay.Merge2.UIs;

/// <summary>Seconds.</summary>
public sealed record Merge2UIConfig
{
    public float OrderHideDuration { get; init; } = 0.6f;
    public float OrderShowDuration { get; init; } = 1;
    public float OrderShowWait { get; init; } = 0.1f;

    /// <summary>From one order's appearance to the next one's.</summary>
    public float OrderShowDelayStep { get; init; } = 0.04f;
}
