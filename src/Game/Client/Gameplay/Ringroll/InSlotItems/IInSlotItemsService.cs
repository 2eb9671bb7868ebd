using Client.Gameplay.Ringroll.Field.Items;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>Items that lie on slots until the token comes by.</summary>
public interface IInSlotItemsService
{
    bool IsSlotAvailableForInSlotItem(SlotTypeEnum slotType);

    /// <summary>What a key on a slot gives at this moment: keys, or something else once no more are needed.</summary>
    RewardEntity GetInslotReward();
}
