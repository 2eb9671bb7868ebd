using Gameplay.Conditions.Kinds;
using Services.Store;

namespace Gameplay.Conditions.Segments;

/// <summary>Who counts as a paying player.</summary>
public static class PayingPlayersConsts
{
    const int PayingHours = 30 * 24;

    public static CombinedConditionConfig PAYING_PLAYER_CONDITION =>
        new([new IAPLastPurchaseTimeReachedConditionConfig(PayingHours, CompareTypeEnum.LEQUAL)], CombineTypeEnum.OR);
}
