namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record JailRingrollSlotConfig : RingrollSlotConfig
{
    public JailRingrollSlotConfig() { }

    public JailRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Jail, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "SLOT_JAIL_TITLE";
}
