using Client.Gameplay.Ringroll.Field.Items;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Field;

public interface ISlotViewModelFactory
{
    BaseSlotViewModel CreateSlotViewModel(
        RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel, ITemplatesPool slotViewProvider, ITemplatesPool innerItemViewProvider);
}
