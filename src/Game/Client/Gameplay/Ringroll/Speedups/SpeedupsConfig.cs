namespace Client.Gameplay.Ringroll.Speedups;

public sealed record SpeedupsConfig
{
    /// <summary>How much faster, by the id of the item.</summary>
    public Dictionary<string, float> Multipliers { get; init; } = [];

    public float GetSpeedupMultiplier(string itemId) => Multipliers.GetValueOrDefault(itemId, 1);
}
