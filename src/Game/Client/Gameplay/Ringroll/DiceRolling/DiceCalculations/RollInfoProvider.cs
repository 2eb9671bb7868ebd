using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Multipliers;

namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public sealed class RollInfoProvider(
    IRollMultiplierService multiplierService, IRingrollFieldController fieldController, IRollNumbersSelector numbersSelector, ILogsService logsService)
    : IRollInfoProvider
{
    public DiceRollInfo GenerateRollInfo(int startSlotIndex, int diceCount, DiceRollSelectionEnum selectionType)
    {
        var numbers = numbersSelector.GetDiceNumbers(startSlotIndex, diceCount, selectionType);
        var steps = new int[numbers.Sum() + 1];
        for (int i = 0; i < steps.Length; i++) steps[i] = i == 0 ? startSlotIndex : (startSlotIndex + i) % fieldController.SlotsCount;

        var destination = fieldController.GetSlotViewModel(steps[^1]);
        logsService.Verbose($"The dice show {string.Join(" and ", numbers)}: from slot {startSlotIndex} to {steps[^1]}, {destination.SlotType}.");
        return new(
            numbers, steps, multiplierService.GetCurrentMultiplierInfo(), destination.GetRewards(), destination.SlotType.ToString(),
            fieldController.GetSlotViewModel(startSlotIndex).SlotType, destination.SlotType);
    }
}
