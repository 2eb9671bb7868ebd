namespace Services.Profile.Inventory;

/// <summary>The player's items by id.</summary>
public sealed class InventoryProfileComponent(Dictionary<string, InventoryItemData> items) : ProfileComponent(ProfileComponentTypeEnum.Inventory)
{
    public InventoryProfileComponent() : this([]) { }

    public Dictionary<string, InventoryItemData> Items { get; private set; } = items;

    /// <summary>The live entry; a missing one is made with count 0.</summary>
    public InventoryItemData GetItem(string key)
    {
        if (!Items.TryGetValue(key, out var item)) Items[key] = item = new(key, 0);
        return item;
    }

    /// <summary>The newer stock wins as a whole: adding up two copies would give back what was spent.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((InventoryProfileComponent)args.ComponentA, (InventoryProfileComponent)args.ComponentB);
        var newer = a.Revision > b.Revision ? a.Items : b.Items;
        return new InventoryProfileComponent(a.Items.Keys.Union(b.Items.Keys).ToDictionary(id => id, id => newer.GetValueOrDefault(id) ?? new(id, 0)));
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is InventoryProfileComponent other) Items = new(other.Items);
    }

    public override string ToString() => $"[{nameof(InventoryProfileComponent)}: {string.Join("  |  ", Items.Values)} {base.ToString()}]";
}
