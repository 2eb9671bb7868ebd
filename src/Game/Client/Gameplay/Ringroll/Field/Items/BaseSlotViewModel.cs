using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>The logic of one slot: what it gives, and how it answers the token.</summary>
public abstract class BaseSlotViewModel
{
    /// <summary>In ring order.</summary>
    public abstract int SlotIndex { get; }

    public abstract SlotTypeEnum SlotType { get; }

    /// <summary>What a landing gives at this moment, or null.</summary>
    public abstract List<RewardEntity>? GetRewards();
}
