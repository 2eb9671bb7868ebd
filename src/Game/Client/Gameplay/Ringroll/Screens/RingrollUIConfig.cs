namespace Client.Gameplay.Ringroll.Screens;

public sealed record RingrollUIConfig
{
    /// <summary>Seconds after which holding the roll button locks automatic rolling.</summary>
    public float RollLockButtonHoldThreshold { get; init; }

    /// <summary>Seconds after which the button begins to show that it is being held.</summary>
    public float RollLockPressVisibleThresholdSec { get; init; }
}
