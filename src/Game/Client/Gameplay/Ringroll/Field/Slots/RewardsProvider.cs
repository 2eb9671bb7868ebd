using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Patterns.Decorators;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Field.Slots.Rewards;

/// <summary>A link of the chain that works out what a slot gives. Inner links run first, so a multiplier applies to all they have added.</summary>
public abstract class RewardsProvider(IDecorator<List<RewardEntity>>? next = null) : Decorator<List<RewardEntity>>(next), IRewardsProvider;

public interface IRewardsProvider : IDecorator<List<RewardEntity>>;

/// <summary>Adds a fixed list.</summary>
public sealed class DefaultRewardsProvider(IReadOnlyList<RewardEntity>? rewards = null, IDecorator<List<RewardEntity>>? next = null) : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        if (rewards is not null) value.AddRange(rewards);
        return value;
    }
}

/// <summary>Multiplies all rewards by the roll's multiplier.</summary>
public sealed class MultiplierRewardsProvider(IDecorator<List<RewardEntity>> next, IRollMultiplierService multipliers, float extraMultiplier = 1)
    : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        float factor = MathF.Round(extraMultiplier * multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
        return value.ConvertAll(reward => reward.GetMultiplied(factor));
    }
}

/// <summary>Adds what the item lying on the slot gives.</summary>
public sealed class InnerItemRewardsProvider(IDecorator<List<RewardEntity>> next, InSlotItemViewModel inSlotItem) : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        value.AddRange(inSlotItem.GetInslotRewards());
        return value;
    }
}

/// <summary>Starts a challenge, whose own rewards are multiplied like the roll's.</summary>
public sealed class ChallengeRewardsProvider(IProfileService profileService, IChallengeService challengeService, MultiplierInfo multiplier) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        var type = challengeService.GetChallengeType(profileService.GlobalProgressLevelInt);
        var action = type switch
        {
            ChallengeTypeEnum.Tower => RewardActionTypeEnum.StartTower,
            ChallengeTypeEnum.LuckyBox => RewardActionTypeEnum.StartLuckyBox,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No challenge of this kind can be started."),
        };
        value.Add(new CustomActionRewardData(action, multiplier.TotalMultiplier));
        return value;
    }
}

/// <summary>One charge, worth the roll's multiplier. While the token walks, the player may already choose that of the next roll.</summary>
public sealed class ChargerRewardsProvider(ChargerService chargerService, int slotIndex, IRollMultiplierService multipliers) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        int multiplier = multipliers.GetCurrentMultiplierInfo().TotalMultiplier;
        value.Add(new CallbackRewardData(() =>
        {
            chargerService.AddSlotIndex(slotIndex, multiplier);
            chargerService.CheckChargerCompleted();
        }));
        return value;
    }
}

/// <summary>The fine: a share of the player's gold, regardless of the roll's multiplier. Without a price nothing is taken.</summary>
public sealed class PercentRewardsProvider(IGameCurrencyService currencyService) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        var request = new PenaltySlotPurchaseRequestDescription("PenaltySlotArrive");
        int percent = currencyService.TryGetPrice(request, out var price) && price.Entries is { Length: > 0 } ? price.Entries[0].Value : 0;
        int fine = percent > 0 ? currencyService.PercentService.GetWidthdrawDelta(GameCurrencyConsts.GOLD, percent) : 0;
        value.Add(new BalanceRewardData(GameCurrencyConsts.GOLD, -fine));
        return value;
    }
}
