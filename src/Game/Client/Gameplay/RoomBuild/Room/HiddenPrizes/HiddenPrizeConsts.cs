using Client.Gameplay.Merge2;
using Client.Gameplay.RoomBuild.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.PushNotifications;
using static Gameplay.Currencies.GameCurrencyConsts;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public static class HiddenPrizeConsts
{
    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(HIddenPrizeProjectConfigKeyEnum.HiddenPrizePushSchedulersConfig)] = new PushSchedulersConfig(
            PushSchedulerGroupEnum.HiddenPrize, new HiddenPrizePushSchedulerConfig(
            [
                Push(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE, 0), Push(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE_REMINDER_1, days: 1),
                Push(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE_REMINDER_2, days: 2),
            ])),
        [nameof(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizePushRewards)] = new RewardsByStringId
        {
            Rewards =
            {
                [nameof(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE)] = [new BalanceRewardData(GOLD, 1000)],
                [nameof(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE_REMINDER_1)] = [new BalanceRewardData(GOLD, 2000)],
                [nameof(PushNotificationIdEnum.ROOM_HIDDEN_PRIZE_REMINDER_2)] = [new BalanceRewardData(GOLD, 3000)],
            },
        },
        [nameof(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeTimings)] = new HiddenPrizeTimingsConfig { CooldownDurationSec = 3600 },
        [nameof(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeRewardConfig)] = new HiddenPrizeRewardConfig
        {
            // From the third room on the player knows how to look for it.
            DisableAutosearchCondition = new CombinedConditionConfig([new RoomProgressReachedConditionConfig(3, 0)], CombineTypeEnum.AND),
            PrizeViewAssetName = "HiddenPrizeView",
            Rewards = RewardTable.Of(
                    (0, [new BalanceRewardData(GOLD, 2000)]), (1, [new BalanceRewardData(DICE, 2)]),
                    (2, [new BalanceRewardData(GOLD, 1000), new BalanceRewardData(DICE, 1)]),
                    (3, [new InventoryRewardData(nameof(M2ContentEnum.Cherry1), 6)]), (4, [new InventoryRewardData(nameof(M2ContentEnum.Candy1), 6)]))
                .Times(GOLD, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 4, 4, 5, 5, 5, 5, 5).Times(DICE, 1, 1, 1, 2, 2, 2, 3, 3, 3, 3, 3, 3, 3, 3, 3, 3, 3),
        },
    };

    static PushNotificationConfig Push(PushNotificationIdEnum id, int days) =>
        new((int)id, days * 24 * 60, "PUSH_ROOM_HIDDEN_PRIZE_TITLE", "PUSH_ROOM_HIDDEN_PRIZE_BODY");
}
