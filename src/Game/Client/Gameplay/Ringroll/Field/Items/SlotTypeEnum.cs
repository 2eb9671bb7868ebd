namespace Client.Gameplay.Ringroll.Field.Items;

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
