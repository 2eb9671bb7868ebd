using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Jail;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Speedups;
using Core.Probabilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.Profile.Inventory;
using static Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;
using static Gameplay.Currencies.GameCurrencyConsts;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>What the player gets on the dice board.</summary>
static class SlotRewardDefaults
{
    /// <summary>Gold and dice of the market for 1, 2, 3 … laps.</summary>
    static readonly (int Gold, int Dice)[] Laps =
    [
        (150, 1), (300, 1), (450, 2), (600, 2), (750, 2), (900, 2), (1050, 2), (1200, 2), (1350, 2), (1500, 2), (1650, 2), (1800, 2), (2000, 2), (2200, 2),
        (2400, 3), (2600, 3), (2800, 3), (3000, 3), (3250, 3), (3500, 3), (3750, 3), (4000, 3), (4300, 3), (4600, 3), (4900, 3), (5200, 3), (5500, 3),
        (6000, 4), (6500, 4), (7000, 4), (7500, 4), (8000, 4),
    ];

    public static void AddTo(Dictionary<string, object?> table)
    {
        table.Add(Economy_RentsConfig, new RentsConfig
        {
            RentRewardsConfig = RewardTable.Of((0, [Gold(30)]), (1, [Gold(65)]), (2, [Gold(100)]), (3, [new BalanceRewardData(EXP, 1)])),
            MaxRentLevel = 3,
            Colors = new()
            {
                [nameof(RentGroupEnum.blue)] = "#69a4cd", [nameof(RentGroupEnum.yellow)] = "#dfdb79", [nameof(RentGroupEnum.green)] = "#52bb70",
                [nameof(RentGroupEnum.orange)] = "#da9e51", [nameof(RentGroupEnum.sky)] = "#70dedf", [nameof(RentGroupEnum.brown)] = "#ae795c",
                [nameof(RentGroupEnum.red)] = "#f35c5c", [nameof(RentGroupEnum.violet)] = "#a769b2",
            },
        });
        table.Add(nameof(ProjectConfigKeyEnum.Economy_GoConfig), new GoConfig
        {
            Rewards = RewardTable.Of((0, [Gold(240)])).Times(
                GOLD, 1, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.6f, 2.8f, 3.1f, 3.3f, 3.4f, 2.6f, 2.7f, 2.7f, 2.7f, 2.8f, 2.8f, 2.8f, 3.2f, 3.4f),
        });
        table.Add(Economy_MarketConfig, new MarketConfig
        {
            Rewards = RewardTable.Of([.. Laps.Select((pay, i) => (i + 1, new RewardEntity[] { Gold(pay.Gold), Dice(pay.Dice) }))]).Times(
                GOLD, 1, 1, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.6f, 1.7f, 1.8f, 2.6f, 2.6f, 2.7f, 2.7f, 2.7f, 2.8f, 2.8f, 2.8f, 2.8f, 2),
        });
        table.Add(Economy_ChargerConfig, new ChargerConfig { MaxChargeValue = 3, RewardAnimLength = 3, RewardSteps = new(Offset: 1, Step: 1) });
        table.Add(Economy_JailConfig, new EconomyJailConfig { SuccessRewards = [Gold(100)] });
        table.Add(Economy_InslotConfig, new InSlotItemsConfig
        {
            InSlotItemTypes = [SlotTypeEnum.Go, SlotTypeEnum.Chance, SlotTypeEnum.Rent],
            UnlockItemRewardBaseCount = 1,
            RewardKeysToConvertTo = new([new(120, RewardUtils.GetBalanceRewardId(GOLD)), new(80, RewardUtils.GetBalanceRewardId(DICE))]),
        });
        table.Add(Economy_InSlotRewardConvertConfig, new RewardConvertConfig
        {
            Convertions = new() { [FromKey(GOLD)] = RewardTable.Of((0, [Gold(10)])), [FromKey(DICE)] = RewardTable.Of((0, [Dice(1)])) },
        });
        table.Add(Economy_FieldCoverClickConfig, new ProbableRewardsConfig(new([new ProbabilityData<RewardEntity>(100, Gold(1)), new(1, Dice(1))])));
        table.Add(RingrollProjectConfigKeyEnum.SpeedupsConfig, new SpeedupsConfig { Multipliers = { [nameof(InventoryItemTypeEnum.speedup)] = 2.4f } });
        table.Add(RingrollProjectConfigKeyEnum.ChallengeConfig, new ChallengeConfig
        {
            Probs = [new([new(100, ChallengeTypeEnum.Tower), new(100, ChallengeTypeEnum.LuckyBox)])],
        });
        table.Add(Economy_RingrollPushRewards, new RewardsByStringId { Rewards = { ["GAME_TASKS"] = [Gold(100)] } });
    }

    static string FromKey(string currency) => RewardUtils.GetConvertionKey(RewardUtils.GetBalanceRewardId(KEY), RewardUtils.GetBalanceRewardId(currency));
    static BalanceRewardData Gold(int count) => new(GOLD, count);
    static BalanceRewardData Dice(int count) => new(DICE, count);
}
