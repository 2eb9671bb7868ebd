using Client.Gameplay.Ringroll.Field;
using Core.Probabilities;
using Core.RandomValues;
using Gameplay.Conditions;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

/// <summary>Decides what the dice show. On the board the kind of slot is drawn first, so that designers steer where players land, not the numbers.</summary>
public sealed class RollNumbersSelector(
    IRandomService random,
    IProbabilityService probabilities,
    IConfigProxy<DiceRollConfig> diceConfig,
    IConfigProxy<EconomyDiceRollingConfig> economyConfig,
    IRingrollItemConfigProvider slots,
    ISlotsCountProvider slotsCount,
    Func<DiceRollProbs> currentWeights,
    ILogsService logsService) : IRollNumbersSelector
{
    const int WeightedDiceCount = 2;

    /// <summary>The weights that hold for this player now, chosen by conditions.</summary>
    public static Func<DiceRollProbs> WeightsByConditions(IConfigProxy<EconomyDiceRollingConfig> economyConfig, IGameConditionsService conditions)
    {
        var table = conditions.GetConditionedConfigModel<DiceRollProbs>(
            () => economyConfig.Config.RollBySlotProbsConfigs.ConfigNames, economyConfig.EventWrapper,
            economyConfig.Config.RollBySlotProbsConfigs.RollbackConfigName);
        return () => table.GetConfig().Config;
    }

    public List<int> GetDiceNumbers(int startSlotIndex, int dicesCount, DiceRollSelectionEnum selection)
    {
        if (dicesCount < 1) dicesCount = WeightedDiceCount;
        // Totals can only be split into two dice.
        if (selection == DiceRollSelectionEnum.Random || dicesCount != WeightedDiceCount) return SelectRandomRollNumbers(dicesCount);
        var ahead = WeighTotals(startSlotIndex);
        if (ahead.Any(total => total.Weight > 0)) return Split(probabilities.GetRandomWithProbability(ahead));
        logsService.Error($"No slot ahead of {startSlotIndex} has a weight: each die is drawn by itself.");
        return SelectRandomRollNumbers(dicesCount);
    }

    /// <summary>Every total but the highest one, with the weight of the slot that it leads to.</summary>
    (int Total, float Weight)[] WeighTotals(int startSlotIndex)
    {
        var weights = currentWeights().BySlotProbabilities;
        var totals = new (int, float)[Math.Max(0, diceConfig.Config.GetMaxRollSumValue(WeightedDiceCount) - WeightedDiceCount)];
        for (int i = 0; i < totals.Length; i++)
        {
            int total = i + WeightedDiceCount;
            var kind = slots.GetSlotConfig((startSlotIndex + total) % slotsCount.SlotsCount).SlotType;
            totals[i] = (total, Math.Max(0, weights.GetValueOrDefault(kind)));
        }
        return totals;
    }

    List<int> Split(int total)
    {
        int sides = diceConfig.Config.MaxSideNumber;
        int first = total > sides ? random.NextIntInRange(total - sides, sides + 1) : random.NextIntInRange(1, total);
        return [first, total - first];
    }

    List<int> SelectRandomRollNumbers(int count)
    {
        var faces = economyConfig.Config.OneDiceRollNumberProbabilities.GetValues();
        var numbers = new List<int>(count);
        for (int i = 0; i < count; i++) numbers.Add(probabilities.GetRandomWithProbability(faces));
        return numbers;
    }
}
