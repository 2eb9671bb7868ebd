using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Services.Profile.Inventory;

/// <summary>The player has at least so many of an item, or of a whole group. If both are given, the group decides.</summary>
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

public sealed class InventoryItemCountReachedConditionRuntime(
    InventoryItemCountReachedConditionConfig config, IInventoryService inventory, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    bool IsGroupWatched => config.ItemGroup != InventoryItemGroupEnum.None;
    bool IsItemWatched => !string.IsNullOrEmpty(config.ItemId);

    protected internal override void OnStart()
    {
        Watch<EventHandler<InventoryDataChangeResult>>(h => inventory.Changed += h, h => inventory.Changed -= h, (_, change) =>
        {
            string? id = change.ChangedItem?.Id;
            if (string.IsNullOrEmpty(id)) return;
            if (IsItemWatched && id.Equals(config.ItemId, StringComparison.InvariantCultureIgnoreCase)) CheckIfReady();
            if (IsGroupWatched && InventoryUtils.GetGroup(id) == config.ItemGroup) CheckIfReady();
        });
        CheckIfReady();
    }

    protected override bool Evaluate() => IsGroupWatched
        ? inventory.GetItemsByGroup(config.ItemGroup).Sum(item => (long)item.Count) >= config.Count
        : IsItemWatched && inventory.GetInventoryItem(config.ItemId!, out _).Count >= config.Count;
}

public sealed class InventoryItemCountReachedConditionRuntimeFactory(IInventoryService inventory, ILogsService logsService)
    : ConditionRuntimeFactory<InventoryItemCountReachedConditionConfig>(
        config => new InventoryItemCountReachedConditionRuntime(config, inventory, logsService));
