using Core.Probabilities;
using Gameplay.Conditions;

namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public sealed record EconomyDiceRollingConfig
{
    /// <summary>Which <see cref="DiceRollProbs"/> holds for this player.</summary>
    public required ConditionedConfig RollBySlotProbsConfigs { get; init; }

    public AllProbabilities<int> OneDiceRollNumberProbabilities { get; init; } = new();
}
