using System.Globalization;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.InSlotItems;

namespace Gameplay.Rewards.Kinds;

/// <summary>Items that are laid on slots of the dice board, one on each.</summary>
public sealed class InSlotItemRewardData : RewardEntity
{
    RewardEntity[]? _splittedRewards;

    public InSlotItemRewardData() : base(RewardTypeEnum.inslotitem, 1) { }

    public InSlotItemRewardData(InSlotItemTypeEnum itemType, int count, Callback? callback = null) : base(RewardTypeEnum.inslotitem, count)
    {
        ItemType = itemType.ToString();
        Callback = callback;
    }

    /// <summary>Name of an <see cref="InSlotItemTypeEnum"/> value.</summary>
    public string ItemType { get; private set; } = "";

    /// <exception cref="ArgumentException">There is no such item.</exception>
    public InSlotItemTypeEnum ItemTypeParsed => ParseName<InSlotItemTypeEnum>(ItemType);

    public override string SpriteAssetName => $"reward_{Type}_{ItemType}".ToLowerInvariant();
    public override string RewardId => $"{Type}_{ItemType}";
    public override string FlyTemplateId => "inslotitem";
    public override string FlySpriteId => SpriteAssetName;
    public override string ShortInfo => $"{Type} {ItemType} x{Count}";
    public override bool IsSplitted => true;

    /// <summary>
    /// One item for each slot; items for which there is no slot are dropped. The slots are chosen on the first read and kept, so that the items fly
    /// to where they are laid.
    /// </summary>
    public override RewardEntity[] SplittedRewards => _splittedRewards ??= Split();

    public override RewardEntity GetMultiplied(float multiplier) => GetClone(MultiplyCount(multiplier));
    public override RewardEntity GetClone(int newCount) => new InSlotItemRewardData(ItemTypeParsed, newCount, Callback);

    public override RewardEntity WithCount(int count)
    {
        var copy = (InSlotItemRewardData)base.WithCount(count);
        copy._splittedRewards = null;
        return copy;
    }

    RewardEntity[] Split()
    {
        if (GlobalRegs.Regs.Resolve<IRingrollActivity>() is not { } board) return [];
        return [.. board.GetSlotsAvailableForItems(ItemTypeParsed, Count).Select(slot =>
            new InSlotItemRewardData(ItemTypeParsed, 1) { AppliedToTargetId = slot.SlotIndex.ToString(CultureInfo.InvariantCulture) })];
    }
}
