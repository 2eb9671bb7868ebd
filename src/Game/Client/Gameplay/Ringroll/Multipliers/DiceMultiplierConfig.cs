namespace Client.Gameplay.Ringroll.Multipliers;

public sealed record DiceMultiplierConfig
{
    /// <summary>Ascending.</summary>
    public int[] Multipliers { get; init; } = [];

    /// <summary>The highest that a new player may select.</summary>
    public int DefaultMaxIndex { get; init; }

    public int GetMultiplierValueByIndex(int index) => Multipliers[index];
}
