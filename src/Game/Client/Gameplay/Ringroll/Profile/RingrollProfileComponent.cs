using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Profile;

/// <summary>What the board remembers of its slots: rent levels, items lying there, and the charges so far.</summary>
public sealed class RingrollProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Ringroll)
{
    /// <summary>In a <see cref="RentChangeInfo"/>: look at every slot anew.</summary>
    public const int AllSlots = -1;

    [JsonMember("inneritems")] readonly Dictionary<int, SlotInnerItemData> _innerItems = [];
    [JsonMember("rents")] readonly Dictionary<int, int> _rents = [];
    [JsonMember("charges")] readonly List<int> _charges = [];

    public event Action<RentChangeInfo>? RentChanged;
    public event EventHandler<InnerItemChangedInfo>? InnerSlotChanged;

    // ---- rent ------------------------------------------------------------------------------

    public int GetRentValue(int slotIndex) => _rents.GetValueOrDefault(slotIndex);

    public void SetRentValue(int slotIndex, int value)
    {
        _rents[slotIndex] = value;
        TellRent(RentChangeEnum.Set, slotIndex);
    }

    /// <summary>Changes one level within 0 and the most, and tells every slot of the group. Not changed means: held back by the most.</summary>
    public void ChangeRentValue(int slotIndex, int delta, IReadOnlyList<int> rentGroupIndexes, int maxRentLevel, out int newValue, out bool isChanged)
    {
        int wanted = GetRentValue(slotIndex) + delta;
        isChanged = wanted <= maxRentLevel;
        newValue = Math.Max(0, Math.Min(wanted, maxRentLevel));
        _rents[slotIndex] = newValue;
        foreach (int index in rentGroupIndexes) TellRent(isChanged ? RentChangeEnum.Increased : RentChangeEnum.MaxedOut, index);
    }

    public void ResetRents(IReadOnlyList<int> indexes, int rentValue)
    {
        // All before the first is told: what a slot shows depends on its whole group.
        foreach (int index in indexes) _rents[index] = rentValue;
        foreach (int index in indexes) TellRent(RentChangeEnum.Reset, index);
    }

    public void ResetRent(int slotIndex) => ResetRents([slotIndex], 0);

    // ---- charges ---------------------------------------------------------------------------

    public IReadOnlyList<int> Charges => _charges;

    public void AddCharge(int value)
    {
        _charges.Add(value);
        IncrementRevision();
    }

    public bool ContainsCharge(int value) => _charges.Contains(value);

    public void ResetCharges()
    {
        _charges.Clear();
        IncrementRevision();
    }

    // ---- items -----------------------------------------------------------------------------

    public IReadOnlyDictionary<int, SlotInnerItemData> InnerItems => _innerItems;

    public bool TryGetSlotItem(int slotIndex, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out SlotInnerItemData? item) =>
        _innerItems.TryGetValue(slotIndex, out item);

    public void ReplaceInSlotItem(int slotIndex, string itemType, int count)
    {
        _innerItems[slotIndex] = new(itemType, count);
        InnerSlotChanged?.Invoke(this, new(InventoryChangeTypeEnum.Created, slotIndex, itemType, count));
        IncrementRevision();
    }

    public void ClearInnerItem(int slotIndex)
    {
        if (_innerItems.Remove(slotIndex)) InnerSlotChanged?.Invoke(this, new(InventoryChangeTypeEnum.Removed, slotIndex, null, 0));
        IncrementRevision();
    }

    // ---- copies ----------------------------------------------------------------------------

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var a = args.GetComponentA<RingrollProfileComponent>() ?? new();
        var b = args.GetComponentB<RingrollProfileComponent>() ?? new();
        var merged = new RingrollProfileComponent();
        foreach (int slot in a._rents.Keys.Union(b._rents.Keys)) merged._rents[slot] = Math.Max(a.GetRentValue(slot), b.GetRentValue(slot));
        foreach (var (slot, item) in a._innerItems.Concat(b._innerItems)) merged._innerItems.TryAdd(slot, item);

        // Equal charges are normal: each counts as often as on the side that has more of it.
        merged._charges.AddRange(a._charges);
        var known = new List<int>(a._charges);
        foreach (int charge in b._charges)
            if (!known.Remove(charge)) merged._charges.Add(charge);
        return merged;
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not RingrollProfileComponent other) return;
        _rents.Clear();
        foreach (var (slot, level) in other._rents) _rents[slot] = level;
        TellRent(RentChangeEnum.Actualize, AllSlots);

        _charges.Clear();
        _charges.AddRange(other._charges);

        foreach (int slot in _innerItems.Keys.Except(other._innerItems.Keys).ToArray()) ClearInnerItem(slot);
        foreach (var (slot, item) in other._innerItems) ReplaceInSlotItem(slot, item.ContentId, item.Count);
    }

    void TellRent(RentChangeEnum change, int slotIndex)
    {
        RentChanged?.Invoke(new(change, slotIndex));
        IncrementRevision();
    }

    public override string ToString() =>
        $"[{nameof(RingrollProfileComponent)}: rents: {string.Concat(_rents.Select(rent => $"[{rent.Key}, {rent.Value}]  |  "))}, " +
        $"charges: {string.Concat(_charges.Select(charge => $"{charge}  |  "))} {base.ToString()}]";
}
