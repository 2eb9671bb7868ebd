namespace Services.Profile.Inventory;

/// <summary>Works on the component that the profile holds at that moment, and keeps nothing itself.</summary>
public sealed class InventoryService(ILazy<IProfileService> profileService, IEventBus eventBus, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IInventoryService
{
    static readonly InventoryDataChangeResult Refused = new(InventoryChangeTypeEnum.None, null, 0, "");

    public event EventHandler<InventoryDataChangeResult>? Changed;

    public IReadOnlyDictionary<string, InventoryItemData> AllItems => Component.Items;

    InventoryProfileComponent Component => profileService.Value!.GetProfileComponent<InventoryProfileComponent>();

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    public void TryChangeItemCount(string? itemType, int delta, out InventoryDataChangeResult changeResult, string requestPoint)
    {
        if (string.IsNullOrEmpty(itemType) || profileService.Value is null)
        {
            changeResult = Refused;
            return;
        }
        var item = GetInventoryItem(itemType, out bool isJustCreated);
        int old = item.Count;
        long changed = (long)old + delta;
        item.SetCount((int)Math.Clamp(changed, 0, int.MaxValue));

        var changeType = isJustCreated || (delta != 0 && old == 0) ? InventoryChangeTypeEnum.Created
            : delta > 0 ? InventoryChangeTypeEnum.Increased
            : changed <= 0 ? InventoryChangeTypeEnum.Removed
            : InventoryChangeTypeEnum.Decreased;
        changeResult = new(changeType, item, delta, requestPoint);

        Component.IncrementRevision();
        Changed?.Invoke(this, changeResult);
        eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.InventoryChanged));
    }

    public void ChangeByStatusGroup(StatusItemGroupEnum statusGroup, int delta, string requestPoint)
    {
        foreach (var item in ItemsInStock(statusGroup).ToArray()) TryChangeItemCount(item.Id, delta, out _, requestPoint);
    }

    public int GetItemsHash(Func<string, bool> filter)
    {
        int hash = 0;
        foreach (var item in AllItems.Values)
            if (filter(item.Id)) hash ^= HashCode.Combine(item.Id, item.Count);
        return hash;
    }

    public bool HasItem(InventoryItemTypeEnum type) => AllItems.Values.Any(item => item.Count > 0 && item.ItemTypeParsed == type);
    public bool HasItem(string itemId) => AllItems.TryGetValue(itemId, out var item) && item.Count > 0;
    public float GetCount(string itemId) => Component.GetItem(itemId).Count;
    public bool HasStatusItemOfGroup(StatusItemGroupEnum statusGroup) => ItemsInStock(statusGroup).Any();

    public IEnumerable<InventoryItemData> GetItemsByGroup(InventoryItemGroupEnum itemGroup) =>
        AllItems.Values.Where(item => InventoryUtils.GetGroup(item.Id) == itemGroup);

    public InventoryItemData GetInventoryItem(string itemId, out bool isJustCreated)
    {
        isJustCreated = !AllItems.ContainsKey(itemId);
        return Component.GetItem(itemId);
    }

    IEnumerable<InventoryItemData> ItemsInStock(StatusItemGroupEnum statusGroup) =>
        AllItems.Values.Where(item => item.Count > 0 && InventoryUtils.IsInventoryItemBelongToStatusGroup(item.ItemTypeParsed, statusGroup));
}
