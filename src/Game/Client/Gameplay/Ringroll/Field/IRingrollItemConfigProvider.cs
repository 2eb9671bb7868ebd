using Client.Gameplay.Ringroll.Field.Items;

namespace Client.Gameplay.Ringroll.Field;

public interface IRingrollItemConfigProvider
{
    RingrollSlotConfig GetSlotConfig(int index);
}
