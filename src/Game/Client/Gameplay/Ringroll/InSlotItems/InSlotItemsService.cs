using System.Globalization;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Profile;
using Core.Probabilities;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.InSlotItems;

/// <param name="hasEnoughKeys">Whether the player can open the next part of the room already.</param>
public sealed class InSlotItemsService(
    IProfileService profileService, IProbabilityService probabilityService, IRewardConverter rewardConverter, Func<bool> hasEnoughKeys,
    IConfigProxy<InSlotItemsConfig> config)
    : IInSlotItemsService, IRewardApplier
{
    public bool IsSlotAvailableForInSlotItem(SlotTypeEnum slotType) => config.Config.CanHoldItems(slotType);

    public RewardEntity GetInslotReward()
    {
        var keys = new BalanceRewardData(GameCurrencyConsts.KEY, config.Config.UnlockItemRewardBaseCount);
        if (!hasEnoughKeys()) return keys;
        string target = probabilityService.GetRandomWithProbability(config.Config.RewardKeysToConvertTo.GetValues());
        var converted = rewardConverter.Convert(keys, target, profileService.GlobalProgressLevelInt);
        // The player is to see what the key turned into, apart from what the slot gives.
        var shown = converted.WithCount(converted.Count);
        shown.CombineGroup = 1;
        return shown;
    }

    public bool Apply(RewardEntity reward, string requestPoint)
    {
        if (reward is not InSlotItemRewardData items) return false;
        var profile = profileService.GetProfileComponent<RingrollProfileComponent>();
        foreach (var part in items.SplittedRewards)
            if (part is InSlotItemRewardData item && int.TryParse(item.AppliedToTargetId, CultureInfo.InvariantCulture, out int slotIndex))
                profile.ReplaceInSlotItem(slotIndex, item.ItemTypeParsed.ToString(), item.Count);
        return true;
    }
}
