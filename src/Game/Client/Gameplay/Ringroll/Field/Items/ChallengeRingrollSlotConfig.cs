namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record ChallengeRingrollSlotConfig : RingrollSlotConfig
{
    public ChallengeRingrollSlotConfig() { }

    public ChallengeRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Challenge, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "";
}
