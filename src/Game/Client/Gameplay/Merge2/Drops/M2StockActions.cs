using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>The stock and the field together.</summary>
public interface IM2StockActions
{
    /// <summary>The stock: inventory entries that are merge items, by id.</summary>
    Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems { get; }

    /// <summary>False when the item has no place, or there is none.</summary>
    bool TryDropItemToField(string dropItemId);
}

public sealed class M2StockActions(IRegs regs) : IM2StockActions
{
    public Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems => regs.Resolve<IInventoryService>()!.AllItems
        .Where(static item => M2Utils.IsMerge2Item(item.Key)).ToDictionary();

    public bool TryDropItemToField(string dropItemId) => throw new NotImplementedException();
}
