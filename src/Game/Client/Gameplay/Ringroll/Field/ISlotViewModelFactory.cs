using Client.Gameplay.Ringroll.Field.Items;

namespace Client.Gameplay.Ringroll.Field;

public interface ISlotViewModelFactory
{
    BaseSlotViewModel CreateSlotViewModel(RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel);
}
