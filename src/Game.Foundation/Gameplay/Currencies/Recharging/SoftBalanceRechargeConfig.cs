namespace Gameplay.Currencies.Recharging;

public sealed record SoftBalanceRechargeConfig
{
    /// <summary>By the id of the currency.</summary>
    public Dictionary<string, RechargeEntityConfig> RechargeConfigs { get; init; } = [];
}

public sealed record RechargeEntityConfig(int OneCycleDurationSec, int RechargeCountByCycle);

/// <summary>How much a currency refills to, by step of the player's progress.</summary>
public sealed record RechargeThresholdConfig(List<int> RechargeMax)
{
    public int GetMaxValue(int level) => RechargeMax is { Count: > 0 } steps ? steps[Math.Clamp(level, 0, steps.Count - 1)] : 0;
}
