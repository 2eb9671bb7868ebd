using Core.UI.Texts;
using Gameplay.Currencies;

namespace Gameplay.Rewards.Kinds;

/// <summary>An amount of a currency.</summary>
public sealed class BalanceRewardData(string balanceType, int count) : RewardEntity(RewardTypeEnum.balance, count)
{
    public BalanceRewardData() : this("", 1) { }

    public string BalanceType { get; private set; } = balanceType;

    public override string SpriteAssetName => $"reward_{Type}_{BalanceType}".ToLowerInvariant();
    public override string RewardId => RewardUtils.GetBalanceRewardId(BalanceType);
    public override string FlyAnimationId => $"{Type}_{BalanceType}";
    public override string FlyAttractorType => BalanceType.ToLowerInvariant();
    public override string FlyTemplateId => BalanceType.ToLowerInvariant();
    public override float FlySizeMultiplier => 0.5f;
    public override string ShortInfo => $"{Type} {BalanceType} {Count}";

    public override RewardEntity GetMultiplied(float multiplier) =>
        new BalanceRewardData(BalanceType, MultiplyCount(multiplier)) { CombineGroup = CombineGroup };

    public override RewardEntity GetClone(int newCount) => new BalanceRewardData(BalanceType, newCount);
    public override string ToBeautyStringUnsigned() => base.ToBeautyStringUnsigned() + TextSpriteConsts.ToTextSpriteTag(BalanceType);
    public override string ToString() => $"{base.ToString()} balanceType: {BalanceType}";
}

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
