using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Probabilities;
using Core.RandomValues;
using Gameplay.Conditions;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Roll.DiceCalculations;

public interface IRollInfoProvider
{
    DiceRollInfo GenerateRollInfo(int startSlotIndex, int diceCount, DiceRollSelectionEnum selectionType);
}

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
        logsService.Verbose($"[diceNumbers = {string.Join("  |  ", numbers)}]");
        return new(
            numbers, steps, multiplierService.GetCurrentMultiplierInfo(), destination.GetRewards(), destination.SlotType.ToString(),
            fieldController.GetSlotViewModel(startSlotIndex).SlotType, destination.SlotType);
    }
}

public interface IRollNumbersSelector
{
    List<int> GetDiceNumbers(int startSlotIndex, int dicesCount, DiceRollSelectionEnum selection);
}

/// <summary>
/// Decides what the dice show. On the board, how likely a total is depends on the kind of slot that it leads to: designers steer where players land,
/// not the numbers.
/// </summary>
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
        return selection == DiceRollSelectionEnum.Random || dicesCount != WeightedDiceCount
            ? SelectRandomRollNumbers(dicesCount)
            : SelectRollNumbersByStartSlot(startSlotIndex);
    }

    List<int> SelectRollNumbersByStartSlot(int startSlotIndex)
    {
        var ahead = WeighTotals(startSlotIndex);
        if (ahead.Any(total => total.Weight > 0)) return Split(probabilities.GetRandomWithProbability(ahead));
        logsService.Error($"No slot ahead of {startSlotIndex} has a weight: each die is drawn by itself.");
        return SelectRandomRollNumbers(WeightedDiceCount);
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

public enum DiceRollSelectionEnum
{
    /// <summary>Each die is drawn by itself.</summary>
    Random = 1,

    /// <summary>The total is drawn by the kinds of slot ahead, then split into dice.</summary>
    ByStartSlot = 2,
}

public sealed record DiceRollConfig
{
    public int DiceCount { get; init; } = 2;
    public int MaxSideNumber { get; init; } = 6;
    public DiceRollSelectionEnum DefaultResultSelectionType { get; init; }

    public int GetMaxRollSumValue(int dicesCount) => dicesCount * MaxSideNumber;
}

public sealed record EconomyDiceRollingConfig : ICheckedConfig
{
    /// <summary>Which <see cref="DiceRollProbs"/> holds for this player.</summary>
    public required ConditionedConfig RollBySlotProbsConfigs { get; init; }

    public AllProbabilities<int> OneDiceRollNumberProbabilities { get; init; } = new();

    public string? Fault => RollBySlotProbsConfigs is { ConfigNames.Length: > 0 } or { RollbackConfigName.Length: > 0 } ? null : "names no table of chances";
}

public sealed record DiceRollProbs
{
    /// <summary>How likely each kind of slot is to be landed on; one that is missing never is.</summary>
    public Dictionary<SlotTypeEnum, int> BySlotProbabilities { get; init; } = [];
}
