namespace Client.Gameplay.Ringroll.Multipliers;

/// <summary>A further factor of every roll's rewards.</summary>
public interface IRollMultiplier
{
    int Multiplier { get; }
}
