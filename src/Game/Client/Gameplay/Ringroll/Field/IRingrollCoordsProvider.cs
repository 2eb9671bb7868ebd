using System.Numerics;
using Client.Gameplay.Ringroll.Field.Items;

namespace Client.Gameplay.Ringroll.Field;

public interface IRingrollCoordsProvider
{
    Vector3 GetSlotCoords(int slotIndex);
    Vector3 GetSlotCoords(int indexX, int indexZ, SlotFormTypeEnum formType, SideEnum side, Vector2 direction);
    Vector3 GetSlotSize(SideEnum side);
}
