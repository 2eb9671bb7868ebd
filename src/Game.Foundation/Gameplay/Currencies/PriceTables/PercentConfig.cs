namespace Gameplay.Currencies.PriceTables;

/// <summary>What holds for prices that are a share of a balance.</summary>
public sealed record PercentConfig
{
    /// <summary>Factor on every such price.</summary>
    public float MultiplierRatio { get; init; } = 1;

    /// <summary>The most that such a price may take, by the global progress level from which it holds.</summary>
    public Dictionary<int, int> MaxWithdrawCount { get; init; } = [];

    /// <summary>Null when nothing limits it at that level.</summary>
    public int? GetMaxWithdrawCountOrNull(int level) =>
        MaxWithdrawCount.Keys.Where(from => from <= level).Max(from => (int?)from) is { } reached ? MaxWithdrawCount[reached] : null;
}
