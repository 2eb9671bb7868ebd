namespace Client.Gameplay.Ringroll.FieldCover;

public sealed record FieldCoverClickConfig
{
    public float RewardFlyDuration { get; init; }
    public float CoverPushAmplitudeMax { get; init; }
    public float ClickIntervalSec { get; init; } = 0.5f;
    public int MaxClicksPerSession { get; init; }
}
