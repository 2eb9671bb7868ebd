using Services.JsonSerialization;

namespace Client.Gameplay.Merge2;

/// <summary>The items: three chains of twelve. An item's name is also its id in the inventory, in the counters and among the discoveries.</summary>
[JsonByName]
public enum M2ContentEnum
{
    None = 0,

    Cherry1 = 400,
    Cherry2 = 401,
    Cherry3 = 402,
    Cherry4 = 403,
    Cherry5 = 404,
    Cherry6 = 405,
    Cherry7 = 406,
    Cherry8 = 407,
    Cherry9 = 408,
    Cherry10 = 409,
    Cherry11 = 410,
    Cherry12 = 411,

    Candy1 = 501,
    Candy2 = 502,
    Candy3 = 503,
    Candy4 = 504,
    Candy5 = 505,
    Candy6 = 506,
    Candy7 = 507,
    Candy8 = 508,
    Candy9 = 509,
    Candy10 = 510,
    Candy11 = 511,
    Candy12 = 512,

    Cookie1 = 601,
    Cookie2 = 602,
    Cookie3 = 603,
    Cookie4 = 604,
    Cookie5 = 605,
    Cookie6 = 606,
    Cookie7 = 607,
    Cookie8 = 608,
    Cookie9 = 609,
    Cookie10 = 610,
    Cookie11 = 611,
    Cookie12 = 612,
}

/// <summary>What the player knows of an item.</summary>
public enum M2ContentDiscoverStateEnum
{
    NotDiscovered = 0,
    ReadyToGetRewards = 1,
    Idle = 2,
}
