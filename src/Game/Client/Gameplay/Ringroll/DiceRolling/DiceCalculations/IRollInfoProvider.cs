namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public interface IRollInfoProvider
{
    DiceRollInfo GenerateRollInfo(int startSlotIndex, int diceCount, DiceRollSelectionEnum selectionType);
}
