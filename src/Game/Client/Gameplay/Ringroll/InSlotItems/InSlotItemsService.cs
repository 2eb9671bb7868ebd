using System.Globalization;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.RoomBuild.Room;
using Core.Probabilities;
using Core.RandomValues;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>Items that lie on slots until the token lands there.</summary>
public interface IInSlotItemsService
{
    bool IsSlotAvailableForInSlotItem(SlotTypeEnum slotType);

    /// <summary>What a key on a slot gives at this moment: keys, or something else once no more are needed.</summary>
    RewardEntity GetInslotReward();
}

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
        var targets = config.Config.RewardKeysToConvertTo.GetValues();
        if (!hasEnoughKeys() || !Array.Exists(targets, static target => target.Weight > 0)) return keys;
        string target = probabilityService.GetRandomWithProbability(targets);
        var converted = rewardConverter.Convert(keys, target, profileService.GlobalProgressLevelInt);
        // Not combined with the slot's own reward, so that the player sees what the key has turned into.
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

/// <summary>What can lie on a slot. Each food item is the first of a chain on the merge board.</summary>
public enum InSlotItemTypeEnum
{
    None = 0,
    Cherry1 = 400,
    Candy1 = 501,
    Cookie1 = 601,
    Key = 602,
}

public sealed record InSlotItemsConfig
{
    /// <summary>The kinds of slot on which items may lie.</summary>
    public SlotTypeEnum[] InSlotItemTypes { get; init; } = [];

    public int UnlockItemRewardBaseCount { get; init; }

    /// <summary>What a key becomes when no key is needed, by reward id.</summary>
    public AllProbabilities<string> RewardKeysToConvertTo { get; init; } = new();

    public bool CanHoldItems(SlotTypeEnum slotType) => Array.IndexOf(InSlotItemTypes, slotType) >= 0;
}

public sealed class RingrollInSlotItemsIniter(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var converter = new RewardConverter(
            regs.Config<RewardConvertConfig>(RingrollProjectConfigKeyEnum.Economy_InSlotRewardConvertConfig),
            regs.Need<IRandomService>());
        var service = new InSlotItemsService(
            regs.Need<IProfileService>(), regs.Need<IProbabilityService>(), converter,
            () => regs.Resolve<IRoomService>()?.IsEnoughToUnblockNextRoomBlock() == true,
            regs.Config<InSlotItemsConfig>(RingrollProjectConfigKeyEnum.Economy_InslotConfig));
        regs.Bind<IInSlotItemsService>(service);
        regs.Need<IRewardsService>().RegisterApplier(service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
