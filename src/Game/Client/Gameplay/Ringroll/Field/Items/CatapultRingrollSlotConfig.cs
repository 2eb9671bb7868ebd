namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record CatapultRingrollSlotConfig : RingrollSlotConfig
{
    public CatapultRingrollSlotConfig() { }

    public CatapultRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Catapult, tooltipKey) { }
}
