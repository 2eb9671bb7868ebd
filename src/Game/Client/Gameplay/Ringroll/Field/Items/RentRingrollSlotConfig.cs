using Client.Gameplay.Ringroll.Rent;
using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Field.Items;

public sealed record RentRingrollSlotConfig : RingrollSlotConfig
{
    public RentRingrollSlotConfig() { }

    public RentRingrollSlotConfig(SlotFormTypeEnum formType, string rentGroup, string tooltipKey)
        : base(formType, SlotTypeEnum.Rent, tooltipKey) => RentGroup = rentGroup;

    /// <summary>A name of <see cref="RentGroupEnum"/> in any letter case.</summary>
    public string RentGroup { get; init; } = "";

    /// <summary>0, which is no group, when the text names none.</summary>
    [JsonSkip]
    public RentGroupEnum RentGroupParsed => _rentGroupParsed ??= Enum.TryParse<RentGroupEnum>(RentGroup, ignoreCase: true, out var group) ? group : 0;

    [JsonSkip]
    public string TitleKey => "RENT_TITLE_" + RentGroupParsed.ToString().ToUpperInvariant();

    RentGroupEnum? _rentGroupParsed;
}
