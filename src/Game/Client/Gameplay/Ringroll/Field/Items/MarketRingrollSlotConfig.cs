namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record MarketRingrollSlotConfig : RingrollSlotConfig
{
    public MarketRingrollSlotConfig() { }

    public MarketRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Market, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "SLOT_MARKET_TITLE";
}
