namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record ChanceRingrollSlotConfig : RingrollSlotConfig
{
    public ChanceRingrollSlotConfig() { }

    public ChanceRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Chance, tooltipKey) { }
}
