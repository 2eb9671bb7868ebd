namespace Client.Gameplay.Ringroll.Multipliers;

/// <summary>A roll costs the base multiplier and pays the total one.</summary>
public readonly record struct MultiplierInfo(int MultiplierIndex, int BaseMultiplier, int TotalMultiplier);
