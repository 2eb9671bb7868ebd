using Gameplay.Conditions;
using Services.Algorithms.HashTables;
using Services.Debugging.RuntimeDebugs;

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

    public int GetItemsHash(Func<string, bool> filter) =>
        HashUtils.GetIntsHashCode(AllItems.Values.Where(item => filter(item.Id)).Select(static item => HashCode.Combine(item.Id, item.Count)));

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

/// <summary>What a change did.</summary>
/// <param name="ChangeType"><see cref="InventoryChangeTypeEnum.None"/>: the change was refused.</param>
/// <param name="ChangedItem">The live entry.</param>
/// <param name="Delta">What was asked for, even where less was there to take.</param>
/// <param name="RequestPoint">Who asked.</param>
public sealed record InventoryDataChangeResult(InventoryChangeTypeEnum ChangeType, InventoryItemData? ChangedItem, int Delta, string RequestPoint)
{
    public override string ToString() =>
        $"{(Delta < 0 ? "-" : "+")}{Math.Abs((long)Delta):D9}\t{ChangedItem?.ItemTypeParsed}\t{RequestPoint}_{RequestPoint}";
}

public sealed class InventoryIniter(IRegs regs, ServiceInitParams serviceInitArgs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<InventoryProfileComponent>();
        ConditionRegistry.Register<InventoryItemCountReachedConditionConfig>(
            GlobalConditionTypeEnum.InventoryItemCountReached,
            regs => new InventoryItemCountReachedConditionRuntimeFactory(regs.Need<IInventoryService>(), LogsService));
        ConditionRegistry.Register<HasOneOfInventoryItemConditionConfig>(
            GlobalConditionTypeEnum.HasOneOfInventoryItems,
            regs => new HasOneOfInventoryItemsConditionRuntimeFactory(regs.Need<IInventoryService>(), LogsService));
    }

    protected override void DoInstallStep0()
    {
        var profile = regs.ResolveLazy<IProfileService>();
        var service = new InventoryService(profile, regs.Need<IEventBus>(), serviceInitArgs, LogsService);
        regs.Bind<IInventoryService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Inventory(profile, service));
    }
}
