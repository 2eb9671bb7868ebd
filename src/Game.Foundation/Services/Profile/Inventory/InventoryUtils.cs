namespace Services.Profile.Inventory;

public static class InventoryUtils
{
    public static IReadOnlyList<InventoryItemTypeEnum> AllItemTypes { get; } = Enum.GetValues<InventoryItemTypeEnum>();

    /// <summary>Items that are not of the dice board belong to the merge board.</summary>
    public static InventoryItemGroupEnum GetGroup(string? id) => id switch
    {
        null or "" => InventoryItemGroupEnum.None,
        nameof(InventoryItemTypeEnum.none) => InventoryItemGroupEnum.Basic,
        _ => IsInventoryItem(id) ? InventoryItemGroupEnum.Status : InventoryItemGroupEnum.Merge2,
    };

    public static bool IsInventoryItem(string? id) => id == nameof(InventoryItemTypeEnum.none) || Parse(id) != InventoryItemTypeEnum.none;
    public static bool IsStatusItem(string? id) => GetGroup(id) == InventoryItemGroupEnum.Status;
    public static bool IsSpeedup(string? id) => IsSpeedup(Parse(id));
    public static bool IsSpeedup(InventoryItemTypeEnum type) => type == InventoryItemTypeEnum.speedup;
    public static bool IsMultiplier(InventoryItemTypeEnum type) => IsInventoryItemBelongToStatusGroup(type, StatusItemGroupEnum.Multipliers);

    public static bool IsInventoryItemBelongToStatusGroup(InventoryItemTypeEnum type, StatusItemGroupEnum statusGroup) => statusGroup switch
    {
        StatusItemGroupEnum.Multipliers => type is InventoryItemTypeEnum.x2 or InventoryItemTypeEnum.x4,
        StatusItemGroupEnum.Speedups => type is InventoryItemTypeEnum.speedup,
        _ => false,
    };

    /// <summary>The exact name only: "X4", "1" or an item of the merge board are <see cref="InventoryItemTypeEnum.none"/>.</summary>
    internal static InventoryItemTypeEnum Parse(string? id) => id switch
    {
        nameof(InventoryItemTypeEnum.x2) => InventoryItemTypeEnum.x2,
        nameof(InventoryItemTypeEnum.x4) => InventoryItemTypeEnum.x4,
        nameof(InventoryItemTypeEnum.shield) => InventoryItemTypeEnum.shield,
        nameof(InventoryItemTypeEnum.speedup) => InventoryItemTypeEnum.speedup,
        _ => InventoryItemTypeEnum.none,
    };
}
