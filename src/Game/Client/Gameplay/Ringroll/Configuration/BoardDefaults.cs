using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using static Client.Gameplay.Ringroll.Field.Slots.SlotFormTypeEnum;
using static Core.UI.Localization.LocalizationConsts;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>The ring of forty slots.</summary>
static class BoardDefaults
{
    public static void AddTo(Dictionary<string, object?> table) => table.Add(RingrollProjectConfigKeyEnum.RingrollField, new RingrollFieldConfig
    {
        FieldPreset = new()
        {
            GridX = 11, GridY = 11, FieldSizeX = 7.2f, FieldSizeZ = 7.2f, SlotSizeMax = 1,
            SlotConfigs =
            [
                new CatapultRingrollSlotConfig(Corner, RINGROLL_SLOT_TOOLTIP_CATAPULT),
                Rent("yellow"), Rent("yellow"), Chance(), Rent("yellow"), Challenge(), Percent(), Rent("blue"), Charger(), Rent("blue"),
                new MarketRingrollSlotConfig(Corner, RINGROLL_SLOT_MARKET_TITLE, RINGROLL_SLOT_TOOLTIP_MARKET),
                Rent("green"), Rent("green"), Charger(), Rent("green"), Challenge(), Rent("orange"), Chance(), Rent("orange"), Rent("orange"),
                new JailRingrollSlotConfig(Corner, RINGROLL_SLOT_JAIL_TITLE, RINGROLL_SLOT_TOOLTIP_JAIL),
                Rent("sky"), Rent("sky"), Charger(), Rent("sky"), Challenge(), Percent(), Rent("brown"), Chance(), Rent("brown"),
                new GoRingrollSlotConfig(Corner, RINGROLL_SLOT_GO_REWARD, RINGROLL_SLOT_TOOLTIP_GO),
                Rent("red"), Rent("red"), Charger(), Rent("red"), Challenge(), Rent("violet"), Chance(), Rent("violet"), Rent("violet"),
            ],
        },
    });

    static RentRingrollSlotConfig Rent(string group) => new(Side, group, RINGROLL_SLOT_TOOLTIP_RENT);
    static ChanceRingrollSlotConfig Chance() => new(Side, RINGROLL_SLOT_TOOLTIP_CHANCE);
    static ChallengeRingrollSlotConfig Challenge() => new(Side, RINGROLL_SLOT_TITLE_CHALLENGE, RINGROLL_SLOT_TOOLTIP_CHALLENGE);
    static PercentRingrollSlotConfig Percent() => new(Side, RINGROLL_SLOT_TOOLTIP_PERCENT);
    static ChargerRingrollSlotConfig Charger() => new(Side, RINGROLL_SLOT_TOOLTIP_CHARGER);
}
