using Client.Gameplay.Ringroll.Field.Slots;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;
using static Gameplay.Currencies.GameCurrencyConsts;

namespace Features.GameTasks;

public static class GameTasksConsts
{
    /// <summary>The room that brings the tasks, unless the configuration names another.</summary>
    public const int AVAILABLE_AT_GAME_PROGRESS_LEVEL = 3;

    public const string GAME_TASKS_PUSH_TITLE = "TASKS_PUSH_TITLE";
    public const string GAME_TASKS_PUSH_MESSAGE = "TASKS_PUSH_MESSAGE";

    const int SecondsInDay = 24 * 60 * 60;

    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(GameTasksProjectConfigKeyEnum.GameTasksAvailabilityConfig)] = new GameTasksAvailabilityConfig(new CombinedConditionConfig(
            [
                new GameProgressLevelReachedConditionConfig(AVAILABLE_AT_GAME_PROGRESS_LEVEL, CompareTypeEnum.GEQUAL),
                new ProfileRegistryBoolConditionConfig(nameof(TasksRegistryKeyEnum.GameTasksEnabledBool), true),
            ],
            CombineTypeEnum.OR)),
        [nameof(GameTasksProjectConfigKeyEnum.GameTasksConfig)] = new GameTasksConfig
        {
            AvailableGroupTypes = [GameTaskGroupEnum.Day],
            RollbackRewards = [new BalanceRewardData(GOLD, 100)],
            TaskGroups =
            {
                [GameTaskGroupEnum.Day] = new()
                {
                    TasksGroup = GameTaskGroupEnum.Day, FullIntervalSec = SecondsInDay, TasksMaxCount = 3,
                    TaskConfigs = new(DayTasks.Select(static task => KeyValuePair.Create<string, GameTaskConfig?>(task.Id, task))),
                    ProgressConfig = new() { TotalPointsPercent = 80, Checkpoints = [new() { PointsToCompletePercent = 100, Rewards = DayPrize }] },
                },
            },
        },
        [nameof(GameTasksProjectConfigKeyEnum.GameTasksPushSchedulersConfig)] = new PushSchedulersConfig(
            PushSchedulerGroupEnum.GameTasks,
            new GameTasksPushSchedulerConfig([new((int)PushNotificationIdEnum.GAME_TASKS, 0, GAME_TASKS_PUSH_TITLE, GAME_TASKS_PUSH_MESSAGE)])),
        [nameof(GameTasksProjectConfigKeyEnum.GameTasks_Economy_PushRewards)] = new RewardsByStringId
        {
            Rewards = { [nameof(PushNotificationIdEnum.GAME_TASKS)] = [new BalanceRewardData(GOLD, 1000)] },
        },
    };

    static MultipliedRewardsConfig DayPrize => RewardTable.Of(
            (0, [new BalanceRewardData(GOLD, 2500)]), (1, [new BalanceRewardData(GOLD, 4500)]),
            (2, [new BalanceRewardData(DICE, 30)]), (3, [new BalanceRewardData(DICE, 20)]))
        .Times(GOLD, 1, 2, 3, 4, 5, 6, 7, 8, 8.5f, 9).Times(DICE, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1);

    static GameTaskConfig[] DayTasks =>
    [
        Collect(GameTaskIdEnum.CollectGoldTier1, 10), Collect(GameTaskIdEnum.CollectGoldTier2, 1000), Collect(GameTaskIdEnum.CollectGoldTier3, 4000),
        Arrive(GameTaskIdEnum.ArriveAtSlotCatapult, 1, SlotTypeEnum.Catapult), Arrive(GameTaskIdEnum.ArriveAtSlotGo, 2, SlotTypeEnum.Go),
        Arrive(GameTaskIdEnum.ArriveAtSlotChallenge, 1, SlotTypeEnum.Challenge), Arrive(GameTaskIdEnum.ArriveAtSlotChance, 2, SlotTypeEnum.Chance),
        Arrive(GameTaskIdEnum.ArriveAtSlotRent, 10, SlotTypeEnum.Rent), Arrive(GameTaskIdEnum.ArriveAtSlotMarket, 1, SlotTypeEnum.Market),
        Arrive(GameTaskIdEnum.ArriveAtSlotCharger, 3, SlotTypeEnum.Charger),
        new BuildRoomStepTaskConfig(nameof(GameTaskIdEnum.BuildRoomSteps), 3, Points(3)),
        new ReachTowerHeightTaskConfig(nameof(GameTaskIdEnum.ReachTowerLevel1), 1, Points(3), 5),
        new ReachTowerHeightTaskConfig(nameof(GameTaskIdEnum.ReachTowerLevel2), 1, Points(3), 10),
        new M2MergeItemTaskConfig(nameof(GameTaskIdEnum.M2Merge), 15, Points(3)),
        new M2CompleteOrderTaskConfig(nameof(GameTaskIdEnum.M2Order), 1, Points(3)),
        new M2SellItemTaskConfig(nameof(GameTaskIdEnum.M2Sell), 10, Points(3)),
    ];

    static CollectCurrencyTaskConfig Collect(GameTaskIdEnum id, int gold) => new(id.ToString(), gold, Points(4), GOLD);
    static ArriveAtSlotTaskConfig Arrive(GameTaskIdEnum id, int times, SlotTypeEnum slot) => new(id.ToString(), times, Points(4), slot);
    static BalanceRewardData Points(int count) => new(TASK, count);
}

public static class GameTasksLocalizationConsts
{
    public const string TASKS_LOADING = "TASKS_LOADING";
}

/// <summary>When the player may see the tasks.</summary>
public sealed class GameTasksAvailabilityConfig(GameConditionConfig? condition)
{
    public GameTasksAvailabilityConfig() : this(null) { }

    [JsonMember("_condition")]
    public GameConditionConfig? Condition { get; private set; } = condition;

    /// <summary>Configurations have it under either name.</summary>
    [JsonMember("condition")]
    internal GameConditionConfig? OtherName { get => null; private set => Condition = value; }
}

public enum GameTasksProjectConfigKeyEnum
{
    GameTasksAvailabilityConfig = 0,
    GameTasksConfig = 1,
    GameTasksPushSchedulersConfig = 2,

    /// <summary>Not used: a gift is configured in <see cref="ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig"/>.</summary>
    GameTasks_Economy_PushRewards = 3,
}

public enum TasksRegistryKeyEnum
{
    /// <summary>The tasks have become available, and stay so.</summary>
    GameTasksEnabledBool = 0,
}

/// <summary>The tasks of the day.</summary>
public enum GameTaskIdEnum
{
    ArriveAtSlotGo = 10,
    ArriveAtSlotChance = 11,
    ArriveAtSlotRent = 12,
    ArriveAtSlotMarket = 13,
    ArriveAtSlotChallenge = 14,
    ArriveAtSlotCharger = 15,
    ArriveAtSlotCatapult = 16,
    CollectGoldTier1 = 100,
    CollectGoldTier2 = 101,
    CollectGoldTier3 = 102,
    ReachTowerLevel1 = 200,
    ReachTowerLevel2 = 201,
    BuildRoomSteps = 300,
    M2Merge = 400,
    M2Order = 401,
    M2Sell = 402,
}
