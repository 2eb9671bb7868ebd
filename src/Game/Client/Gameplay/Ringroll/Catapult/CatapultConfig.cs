namespace Client.Gameplay.Ringroll.Catapult;

public sealed record CatapultConfig
{
    /// <summary>Seconds.</summary>
    public float TimeInAir { get; init; }
}
