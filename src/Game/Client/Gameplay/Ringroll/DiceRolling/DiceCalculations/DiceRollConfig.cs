namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public sealed record DiceRollConfig
{
    public int DiceCount { get; init; }
    public int MaxSideNumber { get; init; }
    public DiceRollSelectionEnum DefaultResultSelectionType { get; init; }

    public int GetMaxRollSumValue(int dicesCount) => dicesCount * MaxSideNumber;
}
