using System.Numerics;

namespace Client.Gameplay.Ringroll.Field;

public interface IRingrollCoordsProvider
{
    Vector3 GetSlotCoords(int slotIndex);
    Vector3 GetSlotCoords(int indexX, int indexZ, SideEnum side);
    Vector3 GetSlotSize(SideEnum side);
}
