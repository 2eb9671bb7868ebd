using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>The sections of a profile; their names are the keys in the save.</summary>
[JsonByName]
public enum ProfileComponentTypeEnum
{
    Wallet = 1,
    GameTasks = 2,
    RingrollActor = 3,
    Inventory = 4,
    Registry = 5,
    Rooms = 6,
    Ads = 7,
    Merge2 = 9,
    Common = 10,
    Ringroll = 11,
    IAP = 12,
    Scenario = 13,
    Offers = 14,
    Dice = 15,
    PiggyBank = 16,
}
