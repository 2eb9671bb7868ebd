using System.Runtime.Serialization;
using Client.Gameplay.Ringroll.InSlotItems;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Profile;

/// <summary>What the board remembers of its slots: rent levels, items lying there, and the charges so far.</summary>
public sealed class RingrollProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Ringroll)
{
    /// <summary>In a <see cref="RentChangeInfo"/>: every slot may have changed.</summary>
    public const int AllSlots = -1;

    // Null only in a copy that was read from a text without them.
    [JsonMember("inneritems")] Dictionary<int, SlotInnerItemData>? _innerItems = [];
    [JsonMember("rents")] Dictionary<int, int>? _rents = [];
    [JsonMember("charges")] List<int>? _charges = [];

    public event Action<RentChangeInfo>? RentChanged;
    public event EventHandler<InnerItemChangedInfo>? InnerSlotChanged;

    Dictionary<int, SlotInnerItemData> ItemsBySlot => _innerItems ??= [];
    Dictionary<int, int> Rents => _rents ??= [];
    List<int> ChargeList => _charges ??= [];

    // ---- rent ------------------------------------------------------------------------------

    public int GetRentValue(int slotIndex) => Rents.GetValueOrDefault(slotIndex);

    public void SetRentValue(int slotIndex, int value)
    {
        Rents[slotIndex] = value;
        TellRent(RentChangeEnum.Set, slotIndex);
    }

    /// <summary>Changes a level, but not below 0 or above the maximum, and notifies the whole group.</summary>
    /// <param name="isChanged">False when the level would exceed the maximum.</param>
    public void ChangeRentValue(int slotIndex, int delta, IReadOnlyList<int> rentGroupIndexes, int maxRentLevel, out int newValue, out bool isChanged)
    {
        int wanted = GetRentValue(slotIndex) + delta;
        isChanged = wanted <= maxRentLevel;
        newValue = Math.Max(0, Math.Min(wanted, maxRentLevel));
        Rents[slotIndex] = newValue;
        foreach (int index in rentGroupIndexes) TellRent(isChanged ? RentChangeEnum.Increased : RentChangeEnum.MaxedOut, index);
    }

    public void ResetRents(IReadOnlyList<int> indexes, int rentValue)
    {
        // All are changed before the first event, because what a slot shows depends on its whole group.
        foreach (int index in indexes) Rents[index] = rentValue;
        foreach (int index in indexes) TellRent(RentChangeEnum.Reset, index);
    }

    public void ResetRent(int slotIndex) => ResetRents([slotIndex], 0);

    // ---- charges ---------------------------------------------------------------------------

    public IReadOnlyList<int> Charges => ChargeList;

    public void AddCharge(int value)
    {
        ChargeList.Add(value);
        IncrementRevision();
    }

    public bool ContainsCharge(int value) => ChargeList.Contains(value);

    public void ResetCharges()
    {
        ChargeList.Clear();
        IncrementRevision();
    }

    // ---- items -----------------------------------------------------------------------------

    public IReadOnlyDictionary<int, SlotInnerItemData> InnerItems => ItemsBySlot;

    public bool TryGetSlotItem(int slotIndex, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out SlotInnerItemData? item) =>
        ItemsBySlot.TryGetValue(slotIndex, out item);

    public void ReplaceInSlotItem(int slotIndex, string itemType, int count)
    {
        ItemsBySlot[slotIndex] = new(itemType, count);
        InnerSlotChanged?.Invoke(this, new(InventoryChangeTypeEnum.Created, slotIndex, itemType, count));
        IncrementRevision();
    }

    public void ClearInnerItem(int slotIndex)
    {
        if (ItemsBySlot.Remove(slotIndex)) InnerSlotChanged?.Invoke(this, new(InventoryChangeTypeEnum.Removed, slotIndex, null, 0));
        IncrementRevision();
    }

    // ---- copies ----------------------------------------------------------------------------

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var a = args.GetComponentA<RingrollProfileComponent>() ?? new();
        var b = args.GetComponentB<RingrollProfileComponent>() ?? new();
        var merged = new RingrollProfileComponent();
        foreach (int slot in a.Rents.Keys.Union(b.Rents.Keys)) merged.Rents[slot] = Math.Max(a.GetRentValue(slot), b.GetRentValue(slot));
        foreach (var (slot, item) in a.ItemsBySlot.Concat(b.ItemsBySlot)) merged.ItemsBySlot.TryAdd(slot, item);

        // Charges may be equal. Each value is kept as often as it occurs in the copy that has more of it.
        merged.ChargeList.AddRange(a.ChargeList);
        var known = new List<int>(a.ChargeList);
        foreach (int charge in b.ChargeList)
            if (!known.Remove(charge)) merged.ChargeList.Add(charge);
        return merged;
    }

    /// <summary>Collections that are missing in the other copy stay as they are.</summary>
    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not RingrollProfileComponent other) return;
        if (other._rents is { } rents)
        {
            _rents = new(rents);
            TellRent(RentChangeEnum.Actualize, AllSlots);
        }
        if (other._charges is { } charges) _charges = [.. charges];
        if (other._innerItems is not { } items) return;
        foreach (int slot in ItemsBySlot.Keys.Except(items.Keys).ToArray()) ClearInnerItem(slot);
        foreach (var (slot, item) in items) ReplaceInSlotItem(slot, item.ContentId, item.Count);
    }

    [OnDeserializing]
    void ForgetAll(StreamingContext context) => (_innerItems, _rents, _charges) = (null, null, null);

    void TellRent(RentChangeEnum change, int slotIndex)
    {
        RentChanged?.Invoke(new(change, slotIndex));
        IncrementRevision();
    }

    public override string ToString() =>
        $"[{nameof(RingrollProfileComponent)}: rents: {string.Concat(Rents.Select(rent => $"[{rent.Key}, {rent.Value}]  |  "))}, " +
        $"charges: {string.Concat(ChargeList.Select(charge => $"{charge}  |  "))} {base.ToString()}]";
}

/// <summary>An item lying on a slot.</summary>
public sealed record SlotInnerItemData(string ContentId, int Count)
{
    public SlotInnerItemData() : this("", 0) { }

    /// <summary>None for a text that names no item.</summary>
    [JsonSkip]
    public InSlotItemTypeEnum ContentIdParsed => Enum.TryParse<InSlotItemTypeEnum>(ContentId, ignoreCase: true, out var type) ? type : InSlotItemTypeEnum.None;
}

public sealed record InnerItemChangedInfo(InventoryChangeTypeEnum ChangeType, int SlotIndex, string? ItemType, int Count);

public enum RentChangeEnum { Reset = 0, Init = 1, None = 2, Increased = 3, MaxedOut = 4, Set = 5, Actualize = 6, Hide = 7 }

/// <param name="SlotIndex"><see cref="RingrollProfileComponent.AllSlots"/> when every slot may have changed.</param>
public readonly record struct RentChangeInfo(RentChangeEnum RentChangeType, int SlotIndex)
{
    public bool Concerns(int slotIndex) => SlotIndex == slotIndex || SlotIndex == RingrollProfileComponent.AllSlots;
}
