namespace Client.Gameplay.Ringroll.Actor;

/// <summary>How the token hops; its last hop may be longer and higher.</summary>
public sealed record RingrollActorConfig
{
    public float StepDuration { get; init; }
    public float JumpHeight { get; init; }
    public float LastStepDurationMultiplier { get; init; } = 1.5f;
    public float LastStepHeightMultiplier { get; init; } = 1.5f;
}
