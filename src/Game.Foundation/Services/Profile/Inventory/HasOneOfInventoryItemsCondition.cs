using Gameplay.Conditions;

namespace Services.Profile.Inventory;

/// <summary>At least one of these items is in stock.</summary>
public sealed class HasOneOfInventoryItemConditionConfig(string[] itemIds, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems), baseConditionArgs)
{
    public HasOneOfInventoryItemConditionConfig() : this([]) { }

    public string[] ItemIds { get; private set; } = itemIds;
}

public sealed class HasOneOfInventoryItemsConditionRuntime : ConditionRuntime
{
    readonly HasOneOfInventoryItemConditionConfig _config;
    readonly IInventoryService _inventoryService;
    readonly ILogsService _logsService;

    public HasOneOfInventoryItemsConditionRuntime(
        HasOneOfInventoryItemConditionConfig config, IInventoryService inventoryService, ILogsService logsService) : base(config)
    {
        (_config, _inventoryService, _logsService) = (config, inventoryService, logsService);
        inventoryService.Changed += OnInventoryChanged;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isPassed = Array.Exists(_config.ItemIds, _inventoryService.HasItem);
            _logsService.Verbose($"[isPassed = {isPassed}]");
            return isPassed;
        }
    }

    protected override void OnDispose() => _inventoryService.Changed -= OnInventoryChanged;

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change) => CheckIfReady();
}

public sealed class HasOneOfInventoryItemsConditionRuntimeFactory(ILazy<IInventoryService> inventoryService, ILogsService logsService)
    : ConditionRuntimeFactory<HasOneOfInventoryItemConditionConfig>
{
    protected override ConditionRuntime Make(HasOneOfInventoryItemConditionConfig config) =>
        new HasOneOfInventoryItemsConditionRuntime(config, Need(inventoryService), logsService);
}
