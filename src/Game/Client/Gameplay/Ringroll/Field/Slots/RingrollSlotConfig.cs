namespace Client.Gameplay.Ringroll.Field.Slots;

/// <summary>One slot of the ring, as the configuration describes it.</summary>
public abstract record RingrollSlotConfig
{
    protected RingrollSlotConfig() { }

    protected RingrollSlotConfig(SlotFormTypeEnum formType, SlotTypeEnum slotType, string tooltipKey) =>
        (FormType, SlotType, TooltipKey) = (formType, slotType, tooltipKey);

    public string TooltipKey { get; init; } = "";
    public SlotTypeEnum SlotType { get; init; }
    public SlotFormTypeEnum FormType { get; init; }

    /// <summary>Of the slot's view, for example "side_rent".</summary>
    public string TemplateName => $"{FormType}_{SlotType}".ToLowerInvariant();
}

public enum SlotFormTypeEnum
{
    Side = 0,
    Corner = 1,
}
