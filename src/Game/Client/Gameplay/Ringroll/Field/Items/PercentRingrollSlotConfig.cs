namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record PercentRingrollSlotConfig : RingrollSlotConfig
{
    public PercentRingrollSlotConfig() { }

    public PercentRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Percent, tooltipKey) { }

    public string TitleKey { get; init; } = "";
}
