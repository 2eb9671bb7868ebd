using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using static Client.Gameplay.Ringroll.Field.Slots.SlotFormTypeEnum;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>The ring of forty slots.</summary>
static class BoardDefaults
{
    const string Tooltip = "RINGROLL_SLOT_TOOLTIP_";

    public static void AddTo(Dictionary<string, object?> table) => table.Add(RingrollProjectConfigKeyEnum.RingrollField, new RingrollFieldConfig
    {
        FieldPreset = new()
        {
            GridX = 11, GridY = 11, FieldSizeX = 7.2f, FieldSizeZ = 7.2f, SlotSizeMax = 1,
            SlotConfigs =
            [
                new CatapultRingrollSlotConfig(Corner, Tooltip + "CATAPULT"),
                Rent("yellow"), Rent("yellow"), Chance(), Rent("yellow"), Challenge(), Percent(), Rent("blue"), Charger(), Rent("blue"),
                new MarketRingrollSlotConfig(Corner, "SLOT_MARKET_TITLE", Tooltip + "MARKET"),
                Rent("green"), Rent("green"), Charger(), Rent("green"), Challenge(), Rent("orange"), Chance(), Rent("orange"), Rent("orange"),
                new JailRingrollSlotConfig(Corner, "SLOT_JAIL_TITLE", Tooltip + "JAIL"),
                Rent("sky"), Rent("sky"), Charger(), Rent("sky"), Challenge(), Percent(), Rent("brown"), Chance(), Rent("brown"),
                new GoRingrollSlotConfig(Corner, "SLOT_GO_REWARD", Tooltip + "GO"),
                Rent("red"), Rent("red"), Charger(), Rent("red"), Challenge(), Rent("violet"), Chance(), Rent("violet"), Rent("violet"),
            ],
        },
    });

    static RentRingrollSlotConfig Rent(string group) => new(Side, group, Tooltip + "RENT");
    static ChanceRingrollSlotConfig Chance() => new(Side, Tooltip + "CHANCE");
    static ChallengeRingrollSlotConfig Challenge() => new(Side, "RINGROLL_SLOT_TITLE_CHALLENGE", Tooltip + "CHALLENGE");
    static PercentRingrollSlotConfig Percent() => new(Side, Tooltip + "PERCENT");
    static ChargerRingrollSlotConfig Charger() => new(Side, Tooltip + "CHARGER");
}
