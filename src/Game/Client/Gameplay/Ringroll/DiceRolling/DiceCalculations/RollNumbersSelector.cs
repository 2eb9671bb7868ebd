using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Items;
using Core.Probabilities;
using Core.RandomValues;
using Gameplay.Conditions;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

/// <summary>Decides what the dice show. On the board the kind of slot is drawn first, so that designers steer where players land, not the numbers.</summary>
public sealed class RollNumbersSelector : IRollNumbersSelector
{
    const int WeightedDiceCount = 2;

    readonly IRandomService _random;
    readonly IProbabilityService _probabilities;
    readonly IConfigProxy<DiceRollConfig> _diceConfig;
    readonly IConfigProxy<EconomyDiceRollingConfig> _economyConfig;
    readonly IRingrollItemConfigProvider _slots;
    readonly ISlotsCountProvider _slotsCount;
    readonly ConditionedConfigModel<DiceRollProbs> _table;
    readonly ILogsService _logsService;

    public RollNumbersSelector(
        IRandomService random,
        IProbabilityService probabilities,
        IConfigProxy<DiceRollConfig> diceConfig,
        IConfigProxy<EconomyDiceRollingConfig> economyConfig,
        IRingrollFieldController field,
        IGameConditionsService conditions,
        ILogsService logsService)
        : this(
            random, probabilities, diceConfig, economyConfig, field, field,
            conditions.GetConditionedConfigModel<DiceRollProbs>(
                () => economyConfig.Config.RollBySlotProbsConfigs.ConfigNames, economyConfig.EventWrapper,
                economyConfig.Config.RollBySlotProbsConfigs.RollbackConfigName),
            logsService)
    {
    }

    internal RollNumbersSelector(
        IRandomService random,
        IProbabilityService probabilities,
        IConfigProxy<DiceRollConfig> diceConfig,
        IConfigProxy<EconomyDiceRollingConfig> economyConfig,
        IRingrollItemConfigProvider slots,
        ISlotsCountProvider slotsCount,
        ConditionedConfigModel<DiceRollProbs> table,
        ILogsService logsService)
    {
        (_random, _probabilities, _diceConfig, _economyConfig) = (random, probabilities, diceConfig, economyConfig);
        (_slots, _slotsCount, _table, _logsService) = (slots, slotsCount, table, logsService);
    }

    public List<int> GetDiceNumbers(int startSlotIndex, int dicesCount, DiceRollSelectionEnum selection)
    {
        // Totals can only be split into two dice.
        if (selection == DiceRollSelectionEnum.Random || dicesCount != WeightedDiceCount) return SelectRandomRollNumbers(dicesCount);
        var ahead = WeighTotals(startSlotIndex);
        if (ahead.Any(total => total.Weight > 0)) return Split(_probabilities.GetRandomWithProbability(ahead));
        _logsService.Error($"No slot ahead of {startSlotIndex} has a weight: each die is drawn by itself.");
        return SelectRandomRollNumbers(dicesCount);
    }

    /// <summary>Every total but the highest one, with the weight of the slot that it leads to.</summary>
    (int Total, float Weight)[] WeighTotals(int startSlotIndex)
    {
        var weights = _table.GetConfig().Config.BySlotProbabilities;
        var totals = new (int, float)[_diceConfig.Config.GetMaxRollSumValue(WeightedDiceCount) - WeightedDiceCount];
        for (int i = 0; i < totals.Length; i++)
        {
            int total = i + WeightedDiceCount;
            var kind = _slots.GetSlotConfig((startSlotIndex + total) % _slotsCount.SlotsCount).SlotType;
            totals[i] = (total, Math.Max(0, weights.GetValueOrDefault(kind)));
        }
        return totals;
    }

    List<int> Split(int total)
    {
        int sides = _diceConfig.Config.MaxSideNumber;
        int first = total > sides ? _random.NextIntInRange(total - sides, sides + 1) : _random.NextIntInRange(1, total);
        return [first, total - first];
    }

    List<int> SelectRandomRollNumbers(int count)
    {
        var faces = _economyConfig.Config.OneDiceRollNumberProbabilities.GetValues();
        var numbers = new List<int>(count);
        for (int i = 0; i < count; i++) numbers.Add(_probabilities.GetRandomWithProbability(faces));
        return numbers;
    }
}
