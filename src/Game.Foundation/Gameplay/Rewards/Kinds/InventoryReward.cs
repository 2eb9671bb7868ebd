using Services.Profile.Inventory;

namespace Gameplay.Rewards.Kinds;

/// <summary>Items for the inventory.</summary>
public sealed class InventoryRewardData : RewardEntity
{
    /// <summary>Where all items of the merge board fly to.</summary>
    public const string MERGE_BOARD_TARGET = "merge2";

    public InventoryRewardData() : this("") { }

    public InventoryRewardData(string itemType, int count = 1, Callback? callback = null) : base(RewardTypeEnum.inventory, count)
    {
        ItemType = itemType;
        Callback = callback;
    }

    public string ItemType { get; private set; }

    public override string? AppliedToTargetId => Group == InventoryItemGroupEnum.Merge2 ? MERGE_BOARD_TARGET : base.AppliedToTargetId ?? ItemType;
    public override string SpriteAssetName => $"reward_{Type}_{ItemType}".ToLowerInvariant();
    public override string RewardId => $"{Type}_{ItemType}";
    public override string FlyAnimationId => $"{Type}_{Group}_{ItemType}";
    public override string FlyTemplateId => "generic";
    public override string FlySpriteId => ItemType;
    public override string ShortInfo => $"{Type} {ItemType} {Count}";

    public override RewardEntity GetMultiplied(float multiplier) => GetClone(MultiplyCount(multiplier));
    public override RewardEntity GetClone(int newCount) => new InventoryRewardData(ItemType, newCount);

    InventoryItemGroupEnum Group => InventoryUtils.GetGroup(ItemType);
}

public sealed class InventoryRewardApplier(IInventoryService inventoryService) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not InventoryRewardData reward) return false;
        inventoryService.TryChangeItemCount(reward.ItemType, reward.Count, out _, requestPoint);
        return true;
    }
}
