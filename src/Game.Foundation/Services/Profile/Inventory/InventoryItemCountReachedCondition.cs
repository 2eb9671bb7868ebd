using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Services.Profile.Inventory;

/// <summary>There are that many of an item, or of a whole group; with both given, the group decides.</summary>
public sealed class InventoryItemCountReachedConditionConfig(
    InventoryItemGroupEnum itemGroup, string? itemId, int count, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.InventoryItemCountReached), baseConditionArgs)
{
    public InventoryItemCountReachedConditionConfig() : this(InventoryItemGroupEnum.None, null, 0) { }

    public string? ItemId { get; private set; } = itemId;

    [JsonMember("itemGroup")] string? ItemGroupName { get; set; } = itemGroup.ToString();

    public InventoryItemGroupEnum ItemGroup => ParseName<InventoryItemGroupEnum>(ItemGroupName);
    public int Count { get; private set; } = count;
}

public sealed class InventoryItemCountReachedConditionRuntime : ConditionRuntime
{
    readonly InventoryItemCountReachedConditionConfig _config;
    readonly IInventoryService _inventoryService;
    readonly ILogsService _logsService;

    public InventoryItemCountReachedConditionRuntime(
        InventoryItemCountReachedConditionConfig config, IInventoryService inventoryService, ILogsService logsService) : base(config)
    {
        (_config, _inventoryService, _logsService) = (config, inventoryService, logsService);
        inventoryService.Changed += OnInventoryChanged;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isPassed = IsGroupWatched ? _inventoryService.GetItemsByGroup(_config.ItemGroup).Sum(item => (long)item.Count) >= _config.Count
                : IsItemWatched && _inventoryService.GetInventoryItem(_config.ItemId!, out _).Count >= _config.Count;
            _logsService.Verbose($"[isPassed = {isPassed}]");
            return isPassed;
        }
    }

    bool IsGroupWatched => _config.ItemGroup != InventoryItemGroupEnum.None;
    bool IsItemWatched => !string.IsNullOrEmpty(_config.ItemId);

    protected override void OnDispose() => _inventoryService.Changed -= OnInventoryChanged;

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change)
    {
        string? id = change.ChangedItem?.Id;
        if (string.IsNullOrEmpty(id)) return;
        if (IsItemWatched && id.Equals(_config.ItemId, StringComparison.InvariantCultureIgnoreCase)) CheckIfReady();
        if (IsGroupWatched && InventoryUtils.GetGroup(id) == _config.ItemGroup) CheckIfReady();
    }
}

public sealed class InventoryItemCountReachedConditionRuntimeFactory(ILazy<IInventoryService> inventoryService, ILogsService logsService)
    : ConditionRuntimeFactory<InventoryItemCountReachedConditionConfig>
{
    protected override ConditionRuntime Make(InventoryItemCountReachedConditionConfig config) =>
        new InventoryItemCountReachedConditionRuntime(config, Need(inventoryService), logsService);
}
