namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public sealed record DiceRollConfig
{
    public int DiceCount { get; init; } = 2;
    public int MaxSideNumber { get; init; } = 6;
    public DiceRollSelectionEnum DefaultResultSelectionType { get; init; }

    public int GetMaxRollSumValue(int dicesCount) => dicesCount * MaxSideNumber;
}
