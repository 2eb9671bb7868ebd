using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using static Client.Gameplay.RoomBuild.Room.Data.RoomPurchasesConsts;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>What the steps of the rooms cost, and what finished rooms pay.</summary>
static class RoomEconomyDefaults
{
    /// <summary>From the first to the last step of a room, by the room's index from 1.</summary>
    static readonly (int From, int To, int Precision)[] StepPrices =
    [
        (50, 160, 1), (340, 800, 10), (800, 1_200, 10), (1_200, 2_400, 10), (2_400, 3_200, 10), (3_200, 3_800, 100), (3_800, 6_200, 100),
        (6_200, 12_000, 100), (12_000, 20_000, 100), (20_000, 32_000, 100), (16_000, 25_000, 100), (380_000, 450_000, 100), (450_000, 500_000, 100),
        (500_000, 540_000, 100), (540_000, 560_000, 100),
    ];

    /// <summary>In keys, for the first lock that the player ever opens, the second and so on; later ones cost two.</summary>
    static readonly int[] LockPrices = [1, 1, 2, 2, 2, 1, 2, 3, 2, 2, 2, 3, 4, 2, 3, 2, 2, 1, 2, 4, 4, 1, 2, 2, 2, 2, 5];

    /// <summary>By the room's index from 1.</summary>
    static readonly (int Exp, int Dice)[] Rewards = [(4, 40), (5, 40), (5, 40), (5, 40), (6, 40), (6, 35), (7, 35), (8, 35), (8, 35), (8, 35)];

    const int FirstLockLevel = 2, LastLockLevel = 51;

    public static void AddTo(Dictionary<string, object?> table)
    {
        table.Add(nameof(RoomProjectConfigKeyEnum.Economy_RoomRewards), new RewardsByIntId
        {
            Rewards = Rewards.Index().ToDictionary(static room => room.Index + 1, static room => new RewardEntity[]
            {
                new BalanceRewardData(GameCurrencyConsts.EXP, room.Item.Exp), new BalanceRewardData(GameCurrencyConsts.DICE, room.Item.Dice),
            }),
        });
        table.Add(nameof(RoomProjectConfigKeyEnum.Economy_RoomParametricPrices), new ParametricPricesConfig
        {
            ParametricPrices =
            {
                [PRODUCT_ID_ROOM_STEP_BUILD] = new RangedParametricPriceConfig
                {
                    BalanceId = GameCurrencyConsts.GOLD,
                    Ranges = StepPrices.Index().ToDictionary(
                        static room => room.Index + 1, static room => new RangeByNormalizedCurve(room.Item.From, room.Item.To, room.Item.Precision)),
                },
            },
        });
        table.Add(nameof(RoomProjectConfigKeyEnum.Economy_RoomPrices), new LeveledPricesConfig
        {
            Prices =
            {
                // The second step of all is dearer than its range says: the player learns to earn gold.
                [PRODUCT_ID_ROOM_STEP_BUILD] = new() { Prices = { [2] = [new(GameCurrencyConsts.GOLD, 100)] } },
                [PRODUCT_ID_ROOM_STEP_UNLOCK] = new()
                {
                    Prices = Enumerable.Range(FirstLockLevel, LastLockLevel - FirstLockLevel + 1).ToDictionary(
                        static level => level,
                        static level => new PriceEntryConfig[]
                        {
                            new(GameCurrencyConsts.KEY, LockPrices.ElementAtOrDefault(level - FirstLockLevel) is > 0 and var keys ? keys : 2),
                        }),
                },
            },
        });
    }
}

public static class RoomPurchasesConsts
{
    /// <summary>Paid in gold.</summary>
    public const string PRODUCT_ID_ROOM_STEP_BUILD = "product_build_step_room";

    /// <summary>Paid in keys.</summary>
    public const string PRODUCT_ID_ROOM_STEP_UNLOCK = "product_blocks_room";
}
