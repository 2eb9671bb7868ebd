using Services.JsonSerialization;

namespace Gameplay.Rewards;

/// <summary>Collections of a reward table that features ask for by name.</summary>
[JsonByName]
public enum RewardGroupEnum
{
    None = 0,
    Basic1 = 1,
    Basic2 = 2,
    Basic3 = 3,
    Basic4 = 4,
    Basic5 = 5,
    Basic6 = 6,
    Basic7 = 7,
    Basic8 = 8,
    Basic9 = 9,
    Basic10 = 10,
    Rare1 = 40,
    Rare2 = 41,
    Rare3 = 42,
    Rare4 = 43,
    Rare5 = 44,
    Rare6 = 45,
    Rare7 = 46,
}

[JsonByName]
public enum RewardRarityGroupEnum
{
    None = 0,
    Basic = 10,
    Advanced = 20,
    Rare = 30,
    Epic = 40,
    Legendary = 50,
    Mythic = 60,
    Special = 70,
}
