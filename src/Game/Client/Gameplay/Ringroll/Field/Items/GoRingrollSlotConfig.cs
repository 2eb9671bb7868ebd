namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record GoRingrollSlotConfig : RingrollSlotConfig
{
    public GoRingrollSlotConfig() { }

    public GoRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Go, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "";
}
