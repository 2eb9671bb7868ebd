using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Gameplay.Rewards.Appliers;

public sealed class InventoryRewardApplier(IInventoryService inventoryService) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not InventoryRewardData reward) return false;
        inventoryService.TryChangeItemCount(reward.ItemType, reward.Count, out _, requestPoint);
        return true;
    }
}
