using Client.Gameplay.Ringroll.Field.Items;
using Core.Probabilities;

namespace Client.Gameplay.Ringroll.InSlotItems;

public sealed record InSlotItemsConfig
{
    /// <summary>The kinds of slot on which items may lie.</summary>
    public SlotTypeEnum[] InSlotItemTypes { get; init; } = [];

    public int UnlockItemRewardBaseCount { get; init; }

    /// <summary>What a key becomes when no key is needed, by reward id.</summary>
    public AllProbabilities<string> RewardKeysToConvertTo { get; init; } = new();

    public bool CanHoldItems(SlotTypeEnum slotType) => Array.IndexOf(InSlotItemTypes, slotType) >= 0;
}
