using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>A slot that harms whoever has no shield. The shield is used up at the end of the roll.</summary>
public abstract class PenaltySlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : BaseSlotViewModel(config, container, services)
{
    public event Action? Protected, Trapped;

    protected sealed override void OnOccupationByActorStarted()
    {
        bool hasShield = inventory.HasItem(InventoryItemTypeEnum.shield);
        (hasShield ? Protected : Trapped)?.Invoke();
        DoAfterOccupationByActorStarted(hasShield);
    }

    protected virtual void DoAfterOccupationByActorStarted(bool hasShield) { }
}
