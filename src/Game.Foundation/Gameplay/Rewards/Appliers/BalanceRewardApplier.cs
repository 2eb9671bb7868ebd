using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;

namespace Gameplay.Rewards.Appliers;

public sealed class BalanceRewardApplier(IGameCurrencyService gameCurrencyService) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not BalanceRewardData reward) return false;
        gameCurrencyService.ChangeBalance(new(
            reward.BalanceType, int.CreateSaturating(Math.Abs((long)reward.Count)),
            reward.Count < 0 ? BalanceChangeTypeEnum.Withdraw : BalanceChangeTypeEnum.Deposit, $"Reward_{requestPoint}"));
        return true;
    }
}
