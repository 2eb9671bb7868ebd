using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>The fine: a share of the player's gold, whatever the roll is played at. Without a price nothing is taken.</summary>
public sealed class PercentRewardsProvider(IGameCurrencyService currencyService) : RewardsProvider
{
    const string RequestPoint = "PenaltySlotArrive";

    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        var request = new GenericRequestDescription(RingrollProductConsts.PRODUCT_ID_PENALTY_SLOT, 0, RequestPoint);
        int percent = currencyService.TryGetPrice(request, out var price) && price.Entries is { Length: > 0 } ? price.Entries[0].Value : 0;
        int fine = percent > 0 ? currencyService.PercentService.GetWidthdrawDelta(GameCurrencyConsts.GOLD, percent) : 0;
        value.Add(new BalanceRewardData(GameCurrencyConsts.GOLD, -fine));
        return value;
    }
}
