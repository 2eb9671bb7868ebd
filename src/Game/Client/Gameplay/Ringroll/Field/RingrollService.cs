using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Rent;

namespace Client.Gameplay.Ringroll.Field;

/// <param name="currentPreset">The board of the room that is shown.</param>
public sealed class RingrollService(Func<FieldPreset> currentPreset) : IRingrollService
{
    RingrollSlotConfig[] Slots => currentPreset().SlotConfigs;

    public RentGroupEnum GetRentGroupBySlotIndex(int slotIndex) =>
        GetSlotConfig(slotIndex) is RentRingrollSlotConfig rent ? rent.RentGroupParsed : RentGroupEnum.blue;

    public List<int> GetSlotIndexesByRentGroup(RentGroupEnum rentGroup)
    {
        var indexes = new List<int>();
        var slots = Slots;
        for (int i = 0; i < slots.Length; i++)
            if (slots[i] is RentRingrollSlotConfig rent && rent.RentGroupParsed == rentGroup && rentGroup != 0) indexes.Add(i);
        return indexes;
    }

    public RingrollSlotConfig? GetSlotConfig(int slotIndex)
    {
        var slots = Slots;
        return slotIndex >= 0 && slotIndex < slots.Length ? slots[slotIndex] : null;
    }
}
