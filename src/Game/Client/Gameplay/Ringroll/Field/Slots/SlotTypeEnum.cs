using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Field.Slots;

public enum SlotTypeEnum
{
    Go = 1,
    Market = 2,
    Jail = 3,
    Challenge = 4,
    Rent = 5,
    Charger = 6,
    Chance = 7,
    Percent = 12,
    Catapult = 13,
}

/// <summary>Reads each slot record as the class of its "slotType".</summary>
public sealed class SlotTypeConverter : JsonCreationConverter<RingrollSlotConfig>
{
    protected override RingrollSlotConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse<SlotTypeEnum>(record.Text("slotType"), ignoreCase: true, out var slotType) ? CreateSlot(slotType) : null;

    static RingrollSlotConfig? CreateSlot(SlotTypeEnum slotType) => slotType switch
    {
        SlotTypeEnum.Go => new GoRingrollSlotConfig(),
        SlotTypeEnum.Market => new MarketRingrollSlotConfig(),
        SlotTypeEnum.Jail => new JailRingrollSlotConfig(),
        SlotTypeEnum.Challenge => new ChallengeRingrollSlotConfig(),
        SlotTypeEnum.Rent => new RentRingrollSlotConfig(),
        SlotTypeEnum.Charger => new ChargerRingrollSlotConfig(),
        SlotTypeEnum.Chance => new ChanceRingrollSlotConfig(),
        SlotTypeEnum.Percent => new PercentRingrollSlotConfig(),
        SlotTypeEnum.Catapult => new CatapultRingrollSlotConfig(),
        _ => null,
    };
}
