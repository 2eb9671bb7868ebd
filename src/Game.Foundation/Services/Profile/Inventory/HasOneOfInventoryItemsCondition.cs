using Gameplay.Conditions;

namespace Services.Profile.Inventory;

/// <summary>At least one of these items is in stock.</summary>
public sealed class HasOneOfInventoryItemConditionConfig(string[] itemIds, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems), baseConditionArgs)
{
    public HasOneOfInventoryItemConditionConfig() : this([]) { }

    public string[] ItemIds { get; private set; } = itemIds;
}

public sealed class HasOneOfInventoryItemsConditionRuntime(
    HasOneOfInventoryItemConditionConfig config, IInventoryService inventory, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    protected internal override void OnStart()
    {
        Watch<EventHandler<InventoryDataChangeResult>>(h => inventory.Changed += h, h => inventory.Changed -= h, (_, _) => CheckIfReady());
        CheckIfReady();
    }

    protected override bool Evaluate() => Array.Exists(config.ItemIds, inventory.HasItem);
}

public sealed class HasOneOfInventoryItemsConditionRuntimeFactory(IInventoryService inventory, ILogsService logsService)
    : ConditionRuntimeFactory<HasOneOfInventoryItemConditionConfig>(config => new HasOneOfInventoryItemsConditionRuntime(config, inventory, logsService));
