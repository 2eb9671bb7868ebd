using System.Numerics;

namespace Client.Gameplay.Ringroll.Dices;

public sealed record DiceViewConfig
{
    public int DiceCount { get; init; } = 2;

    /// <summary>How far apart the dice come to rest, in sizes of a die, by chance between these.</summary>
    public float OffsetMin { get; init; } = 1;
    public float OffsetMax { get; init; } = 1;

    public float DiceSize { get; init; } = 1;

    /// <summary>The share of the way from the token to the middle of the board at which they land.</summary>
    public float LerpToCenter { get; init; }

    public Vector3 ContainerCoords { get; init; }
}
