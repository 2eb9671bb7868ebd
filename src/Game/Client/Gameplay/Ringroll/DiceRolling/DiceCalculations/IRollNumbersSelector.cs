namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public interface IRollNumbersSelector
{
    List<int> GetDiceNumbers(int startSlotIndex, int dicesCount, DiceRollSelectionEnum selection);
}
