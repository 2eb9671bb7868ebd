namespace Services.Profile.Inventory;

/// <summary>How many of one item the player has.</summary>
public sealed class InventoryItemData(string id, int count)
{
    public InventoryItemData() : this("", 0) { }

    /// <summary>Tells the new count.</summary>
    public event Action<int>? CountChanged;

    public string Id { get; private set; } = id;

    /// <summary>A damaged save may hold less than nothing.</summary>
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
