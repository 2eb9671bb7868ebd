using System.Numerics;
using Client.Gameplay.Merge2.GameConditions;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.UIs;
using Core.Cameras;
using Core.Cameras.Motion;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Attention;
using Services.Profile;
using static Client.Gameplay.Merge2.M2ProjectConfigKeyEnum;
using static Gameplay.Currencies.GameCurrencyConsts;

namespace Client.Gameplay.Merge2;

/// <summary>The merge board's constants, and the values that hold where no remote configuration says otherwise.</summary>
public static partial class M2Consts
{
    const int ScriptedOrderLevels = 4;

    /// <summary>The room that the player is told to reach when the condition of the merge board names none.</summary>
    public const int AVAILABLE_AT_GAME_PROGRESS_LEVEL = 3;

    /// <summary>What an order asks for when its own items are missing.</summary>
    public const M2ContentEnum ROLLBACK_ITEM_TYPE = M2ContentEnum.Cherry1;

    public static readonly Vector3 OFFSET_M2_ROOT = -Vector3.UnitY * 0.29f;
    public static readonly Vector3 FieldCellContentContainerOffset = Vector3.UnitY * 0.04f;

    /// <summary>A new table with new records at every call, by key name.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS
    {
        get
        {
            var table = new Dictionary<string, object?>
            {
                [nameof(Economy_M2OrderRewards)] = Orders(),
                [nameof(Economy_M2MissionRewards)] = MissionRewards(),
                [nameof(Economy_M2Missions)] = Missions(),
                [nameof(Economy_M2Contents)] = new M2ContentConfig
                {
                    SellRewards = ByLevel([.. Enumerable.Range(1, 17).Select(n => n * 10)])
                        .Times(GOLD, 1, 2, 3, 4, 7, 7, 7, 12, 12, 12, 20, 20, 20, 30, 30, 30),
                },
                [nameof(Economy_M2DiscoveryReward)] = ByLevel(10, 20, 40, 60, 80, 100, 120, 150, 180, 220, 240, 270, 300, 340, 380, 460, 570)
                    .Times(GOLD, 3, 4, 5, 6, 7, 8, 9, 9, 10, 12, 10, 10, 10, 10, 10, 10),
                [nameof(M2ProjectConfigKeyEnum.M2FieldConfig)] = new M2FieldConfig
                {
                    CellsCountX = 7, CellsCountZ = 7, HoldItemHeight = 1, HoldItemLerpSpeed = 48, StartBlockType = (int)M2CellBlockLevelEnum.WoodBox1,
                    HoldToStartDragTime = 0.08f,
                },
                [nameof(M2UIConfig)] = new Merge2UIConfig(),
                [nameof(M2UIInfoButtonAttention)] = new AttentionConfig
                {
                    Condition = new CombinedConditionConfig(
                    [
                        new M2HasNewContentDiscoveredConditionConfig(), new M2ContentSelectedConditionConfig(),
                        new EventTriggerConditionConfig(nameof(GameEventTriggerTypeEnum.GameBalanceChanged), EventTriggerPassedEnum.AlwaysTrue),
                    ], CombineTypeEnum.AND),
                },
                [nameof(M2ProjectConfigKeyEnum.M2Config)] = new M2Config
                {
                    GoToMerge2ButtonVisibilityCondition = new CombinedConditionConfig(
                        [
                            new ProfileRegistryBoolConditionConfig("M2EnabledBool", true),
                            new GameProgressLevelReachedConditionConfig(2, CompareTypeEnum.GEQUAL),
                        ],
                        CombineTypeEnum.OR, new(order: 1, isRiseReadyEventOnPass: true, riseReadyOnPassThreshold: -1)),
                },
                [nameof(M2ControlParams)] = new CameraControlConfig(CameraControlTypeEnum.Freeze),
                [nameof(M2MoveParams)] = new MoveParametersConfig { SpeedMult = 5, LerpSpeed = 18 },
                [nameof(M2RotationParams)] = new RotationParametersConfig
                {
                    MinX = -90, MaxX = -90, DefaultX = -90, MinY = -75, MaxY = -75, DefaultY = -75, IsClamped = true,
                },
                [nameof(M2ZoomParams)] = new ZoomParametersConfig
                {
                    ZoomMode = nameof(ZoomModeEnum.ByOrthographicSize), ZoomMin = 36, ZoomMax = 36, ZoomDefault = 36, LerpSpeed = 8, IsOrthographic = true,
                },
            };
            for (int level = 1; level <= ScriptedOrderLevels; level++) table[M2Utils.GetM2OrdersLevelConfigName(level)] = new M2OrdersLevelConfig();
            for (int level = 1; level <= Levels.Length; level++) table[M2Utils.GetM2LevelConfigName(level)] = new M2LevelConfig(Levels[level - 1]);
            return table;
        }
    }

    static M2OrdersConfig Orders() => new()
    {
        RewardProbabilities = new(
        [
            new(100, RewardGroupEnum.Basic1), new(92, RewardGroupEnum.Basic2), new(86, RewardGroupEnum.Basic3), new(72, RewardGroupEnum.Basic4),
            new(64, RewardGroupEnum.Basic5), new(58, RewardGroupEnum.Basic6), new(52, RewardGroupEnum.Basic7), new(46, RewardGroupEnum.Basic8),
            new(42, RewardGroupEnum.Basic9), new(36, RewardGroupEnum.Basic10), new(24, RewardGroupEnum.Rare1), new(18, RewardGroupEnum.Rare2),
            new(15, RewardGroupEnum.Rare3), new(12, RewardGroupEnum.Rare4), new(6, RewardGroupEnum.Rare5), new(4, RewardGroupEnum.Rare6),
            new(2, RewardGroupEnum.Rare7),
        ]),
        MultipliedRewards = RewardTable.Of(
                Pay(RewardGroupEnum.Basic1, Gold(120)), Pay(RewardGroupEnum.Basic2, Gold(250)), Pay(RewardGroupEnum.Basic3, Dice(2)),
                Pay(RewardGroupEnum.Basic4, Gold(480)), Pay(RewardGroupEnum.Basic5, Dice(2)), Pay(RewardGroupEnum.Basic6, Gold(740)),
                Pay(RewardGroupEnum.Basic7, Gold(500)), Pay(RewardGroupEnum.Basic8, Dice(3)), Pay(RewardGroupEnum.Basic9, Gold(600)),
                Pay(RewardGroupEnum.Basic10, Keys(2)), Pay(RewardGroupEnum.Rare1, Gold(800)), Pay(RewardGroupEnum.Rare2, Dice(3)),
                Pay(RewardGroupEnum.Rare3, Gold(800)), Pay(RewardGroupEnum.Rare4, Gold(1400)), Pay(RewardGroupEnum.Rare5, Dice(4)),
                Pay(RewardGroupEnum.Rare6, Gold(1840)), Pay(RewardGroupEnum.Rare7, Keys(1)))
            .Times(GOLD, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f, 3, 3, 3, 3, 3, 3, 3)
            .Times(DICE, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2, 3, 4, 4, 4, 4, 5, 5),
        FallbackMaxActiveOrdersCount = 5,
        TodoComplexitiesOrder = [new(7, 100), new(4, 6), new(1, 3)],
        FallbackTotalOrdersCount = 18,
    };

    static MultipliedRewardsConfig MissionRewards() => RewardTable.Of(
            (1, [Gold(2200)]), (2, [Gold(3100), Dice(3)]), (3, [Gold(4000)]), (4, [Gold(5000)]), (5, [Dice(8)]), (6, [Dice(8), Gold(5000)]))
        .Times(GOLD, 1, 1.5f, 1.8f, 2, 2.4f, 2.8f, 3, 3.2f, 3.5f, 3.8f, 4, 4.2f, 4.7f, 5, 5.2f, 5.5f, 5.8f)
        .Times(DICE, 1, 1, 1, 2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 3, 3);

    static Merge2MissionsConfig Missions() => new()
    {
        RewardFlyDuration = 1.1f,
        Missions =
        [
            Mission(M2MissionIdEnum.Orders5, M2RegistryKeyEnum.M2OrdersDoneInt, 5, 1, "prize1"),
            Mission(M2MissionIdEnum.Orders10, M2RegistryKeyEnum.M2OrdersDoneInt, 10, 2, "prize2"),
            Mission(M2MissionIdEnum.Orders20, M2RegistryKeyEnum.M2OrdersDoneInt, 20, 3, GOLD),
            Mission(M2MissionIdEnum.Orders30, M2RegistryKeyEnum.M2OrdersDoneInt, 30, 4, GOLD),
            Mission(M2MissionIdEnum.Orders40, M2RegistryKeyEnum.M2OrdersDoneInt, 40, 5, GOLD),
            Mission(M2MissionIdEnum.Orders50, M2RegistryKeyEnum.M2OrdersDoneInt, 50, 6, GOLD),
            Mission(M2MissionIdEnum.Merges10, M2RegistryKeyEnum.M2MergesDoneInt, 10, 1, GOLD),
            Mission(M2MissionIdEnum.Merges50, M2RegistryKeyEnum.M2MergesDoneInt, 50, 2, GOLD),
            Mission(M2MissionIdEnum.Merges100, M2RegistryKeyEnum.M2MergesDoneInt, 100, 3, GOLD),
            Mission(M2MissionIdEnum.Merges200, M2RegistryKeyEnum.M2MergesDoneInt, 200, 4, GOLD),
            Mission(M2MissionIdEnum.Merges300, M2RegistryKeyEnum.M2MergesDoneInt, 300, 5, DICE),
        ],
    };

    static Merge2MissionConfig Mission(M2MissionIdEnum id, M2RegistryKeyEnum counter, int count, int rewardGroup, string sprite) => new()
    {
        MissionId = id, Condition = new ProfileRegistryIntDeltaToCurrentReachedConditionConfig(counter.ToString(), count), RewardGroup = rewardGroup,
        PrizeIconSpriteId = sprite,
    };

    /// <summary>Gold for items of level 0, 1, 2 and so on.</summary>
    static MultipliedRewardsConfig ByLevel(params int[] gold) =>
        RewardTable.Of([.. gold.Select((count, level) => (level, new RewardEntity[] { Gold(count) }))]);

    static (int, RewardEntity[]) Pay(RewardGroupEnum group, RewardEntity reward) => ((int)group, [reward]);
    static BalanceRewardData Gold(int count) => new(GOLD, count);
    static BalanceRewardData Dice(int count) => new(DICE, count);
    static BalanceRewardData Keys(int count) => new(KEY, count);
}
