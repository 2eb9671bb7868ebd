namespace Client.Gameplay.Ringroll.DiceRolling;

/// <summary>Seconds, except for the offset.</summary>
public sealed record DiceRollAnimConfig
{
    public float IntervalBetweenDices { get; init; }
    public float DiceRollDuration { get; init; }
    public float RewardFlyDuration { get; init; }
    public float RewardSlotAnimDuration { get; init; }
    public float RewardsScreenSkipDelay { get; init; }

    /// <summary>How high above the slot its rewards start to fly.</summary>
    public float RewardOffsetY { get; init; }
}
