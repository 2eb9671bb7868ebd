using Client.Gameplay.Ringroll.Field.Items;

namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public sealed record DiceRollProbs
{
    /// <summary>How likely each kind of slot is to be landed on; one that is missing never is.</summary>
    public Dictionary<SlotTypeEnum, int> BySlotProbabilities { get; init; } = [];
}
