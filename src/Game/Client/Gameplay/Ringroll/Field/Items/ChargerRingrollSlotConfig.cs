namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record ChargerRingrollSlotConfig : RingrollSlotConfig
{
    public ChargerRingrollSlotConfig() { }

    public ChargerRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Charger, tooltipKey) { }
}
