using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Rent;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>What stands where on the ring. Every answer follows the configuration of the moment.</summary>
public interface IRingrollService
{
    /// <summary><see cref="RentGroupEnum.blue"/> for what is no rent slot.</summary>
    RentGroupEnum GetRentGroupBySlotIndex(int slotIndex);

    List<int> GetSlotIndexesByRentGroup(RentGroupEnum rentGroup);

    /// <summary>Null outside the ring.</summary>
    RingrollSlotConfig? GetSlotConfig(int slotIndex);
}
