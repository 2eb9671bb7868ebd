using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.RoomBuild.Room;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field;

public sealed class RingrollService(IConfigProxy<RingrollFieldConfig> fieldConfig, IRoomService roomService) : IRingrollService
{
    RingrollSlotConfig[] Slots => fieldConfig.Config.GetFieldPreset(roomService.CurrentRoomId).SlotConfigs;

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
