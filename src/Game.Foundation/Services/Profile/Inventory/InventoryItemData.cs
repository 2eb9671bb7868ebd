using Services.JsonSerialization;

namespace Services.Profile.Inventory;

/// <summary>How many of one item the player has.</summary>
public sealed class InventoryItemData(string id, int count)
{
    public InventoryItemData() : this("", 0) { }

    /// <summary>Tells the new count.</summary>
    public event Action<int>? CountChanged;

    public string Id { get; private set; } = id;

    /// <summary>A damaged save may hold a negative count.</summary>
    public int Count { get => Math.Max(0, field); private set; } = count;

    /// <summary>Items of the merge board are <see cref="InventoryItemTypeEnum.none"/>.</summary>
    public InventoryItemTypeEnum ItemTypeParsed => InventoryUtils.Parse(Id);

    internal void SetCount(int value)
    {
        Count = value;
        CountChanged?.Invoke(value);
    }

    public override string ToString() => $"[ItemId: {Id}, Count: {Count}]";
}

/// <summary>The items of the dice board. Their names are the ids in the save.</summary>
[JsonByName]
public enum InventoryItemTypeEnum { none = 0, x2 = 1, x4 = 2, shield = 10, speedup = 20 }

public enum InventoryItemGroupEnum { None = 0, Basic = 1, Status = 2, Merge2 = 3 }

public enum StatusItemGroupEnum { Multipliers = 0, Speedups = 1 }

public enum InventoryChangeTypeEnum { None = 0, Created = 1, Increased = 2, Decreased = 3, Removed = 4 }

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
