namespace Services.Profile.Inventory;

/// <summary>The player's stock of items. Counts never fall below 0.</summary>
public interface IInventoryService : IService
{
    event EventHandler<InventoryDataChangeResult>? Changed;

    IReadOnlyDictionary<string, InventoryItemData> AllItems { get; }

    void TryChangeItemCount(string? itemType, int delta, out InventoryDataChangeResult changeResult, string requestPoint);
    int GetItemsHash(Func<string, bool> filter);
    bool HasItem(InventoryItemTypeEnum type);
    bool HasItem(string itemId);
    float GetCount(string itemId);

    /// <summary>Changes every item of the group that the player has.</summary>
    void ChangeByStatusGroup(StatusItemGroupEnum statusGroup, int delta, string requestPoint);

    IEnumerable<InventoryItemData> GetItemsByGroup(InventoryItemGroupEnum itemGroup);

    /// <summary>The live entry; a missing one is made with count 0.</summary>
    InventoryItemData GetInventoryItem(string itemId, out bool isJustCreated);

    bool HasStatusItemOfGroup(StatusItemGroupEnum statusGroup);
}
