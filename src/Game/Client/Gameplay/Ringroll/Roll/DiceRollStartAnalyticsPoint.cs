using Client.Gameplay.Ringroll.Roll;
using Services.Analytics;

namespace Client.Gameplay.Ringroll.Analytics;

public enum RingrollAnalyticEventTypeEnum { dice_roll_started = 0 }

public enum RingrollAnalyticParameterType
{
    multiplier_total = 0,
    multiplier_base = 1,
    numbers = 2,
    numbers_total = 3,
    request_point = 4,
    first_index = 5,
    last_index = 6,
}

/// <summary>Reports every roll as soon as it is decided.</summary>
public sealed class DiceRollStartAnalyticsPoint : AnalyticsPoint
{
    const string NumbersDivider = "  |  ";

    readonly IAnalyticsService _analyticsService;

    public DiceRollStartAnalyticsPoint(IDiceRollService diceRollService, IAnalyticsService analyticsService)
    {
        _analyticsService = analyticsService;
        diceRollService.DiceRdollStarted += OnDiceRollStarted;
    }

    void OnDiceRollStarted(DiceRollInfo roll) => _analyticsService.Report(nameof(RingrollAnalyticEventTypeEnum.dice_roll_started), _ => new()
    {
        [nameof(RingrollAnalyticParameterType.multiplier_total)] = roll.MultiplierInfo.TotalMultiplier,
        [nameof(RingrollAnalyticParameterType.multiplier_base)] = roll.MultiplierInfo.BaseMultiplier,
        [nameof(RingrollAnalyticParameterType.numbers)] = string.Concat(roll.DiceNumbers.Select(static number => $"{number}{NumbersDivider}")),
        [nameof(RingrollAnalyticParameterType.numbers_total)] = roll.DiceNumbersTotal,
        [nameof(RingrollAnalyticParameterType.request_point)] = roll.RequestPoint,
        [nameof(RingrollAnalyticParameterType.first_index)] = roll.FirstIndex,
        [nameof(RingrollAnalyticParameterType.last_index)] = roll.LastIndex,
    });
}
