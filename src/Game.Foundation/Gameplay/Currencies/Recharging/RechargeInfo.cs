namespace Gameplay.Currencies.Recharging;

/// <summary>How far a currency that refills by itself is from its cap.</summary>
public readonly record struct RechargeInfo(int ElapsedBalanceToRecharge, bool IsMaxedOut, int ElapsedToFullyRechargeMinutes);
