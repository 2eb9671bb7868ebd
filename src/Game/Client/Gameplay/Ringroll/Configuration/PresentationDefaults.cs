using System.Numerics;
using Client.Gameplay.Merge2.GameConditions;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Catapult;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.Jail;
using Client.Gameplay.Ringroll.Pushes;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Conditions;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Core.UI.Localization;
using Features.GameTasks;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Services.Attention;
using Services.PushNotifications;
using Key = Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>How things on the board move, for how many seconds, and when they call the player.</summary>
static class PresentationDefaults
{
    public static void AddTo(Dictionary<string, object?> table)
    {
        table.Add(Key.DiceRollAnimConfig, new DiceRollAnimConfig
        {
            IntervalBetweenDices = 0.24f, DiceRollDuration = 0.8f, RewardFlyDuration = 1, RewardSlotAnimDuration = 1, RewardsScreenSkipDelay = 3,
            RewardOffsetY = 1,
        });
        table.Add(Key.DiceView, new DiceViewConfig { DiceSize = 0.64f, LerpToCenter = 0.36f, ContainerCoords = new Vector3(0, 0.32f, 0) });
        table.Add(Key.RingrollConfig, new RingrollConfig
        {
            SlotPushDepth = -0.1f, SlotPushLengthSec = 0.2f, TableViewName = "RingrollTableDefault",
            ShockWaveSlots = [SlotTypeEnum.Catapult, SlotTypeEnum.Jail, SlotTypeEnum.Challenge],
        });
        table.Add(Key.RingrollUIConfig, new RingrollUIConfig { RollLockButtonHoldThreshold = 1.2f, RollLockPressVisibleThresholdSec = 0.24f });
        table.Add(
            Key.RingrollActorConfig,
            new RingrollActorConfig { StepDuration = 0.2f, JumpHeight = 1, LastStepDurationMultiplier = 2, LastStepHeightMultiplier = 2 });
        table.Add(Key.JailViewConfig, new JailConfig());
        table.Add(Key.FieldCoverClickConfig, new FieldCoverClickConfig
        {
            RewardFlyDuration = 1, CoverPushAmplitudeMax = 0.5f, ClickIntervalSec = 0, MaxClicksPerSession = 800,
        });
        table.Add(Key.Catapult, new CatapultConfig { TimeInAir = 30 });
        table.Add(Key.StatusPanelConfig, new StatusPanelConfig { ItemTooltipDuration = 2.2f });
        // A trigger that is always false only causes the other conditions to be checked again.
        table.Add(Key.GoToBuildButtonAttentionConfig, new AttentionConfig
        {
            Condition = new CombinedConditionConfig(
                [
                    new IsThereAnyHiddenPrizeToGetConditionConfig(), new IsAnyRoomStepBuildEnoughConditionConfig(),
                    new RoomStateEqualsConditionConfig(RoomStateEnum.GetRewards),
                    Watch(GameEventTriggerTypeEnum.RoomStepChanged), Watch(GameEventTriggerTypeEnum.GameplayStateChanged),
                    Watch(GameEventTriggerTypeEnum.GameBalanceChanged),
                ],
                CombineTypeEnum.OR),
        });
        table.Add(Key.GameTasksButtonAttentionConfig, new AttentionConfig
        {
            Condition = new CombinedConditionConfig(
                [
                    new GameTasksHasAnythingToReceiveConditionConfig(),
                    Watch(GameEventTriggerTypeEnum.GameplayStateChanged, EventTriggerPassedEnum.AlwaysTrue),
                    Watch(GameEventTriggerTypeEnum.GameTasksUpdated, EventTriggerPassedEnum.AlwaysTrue),
                ],
                CombineTypeEnum.AND),
        });
        table.Add(Key.GoToM2ButtonAttentionConfig, new AttentionConfig
        {
            Condition = new CombinedConditionConfig(
                [
                    new M2HasAnythingToDoConditionConfig(), Watch(GameEventTriggerTypeEnum.GameplayStateChanged, EventTriggerPassedEnum.AlwaysTrue),
                    Watch(GameEventTriggerTypeEnum.GameBalanceChanged, EventTriggerPassedEnum.AlwaysTrue),
                    Watch(GameEventTriggerTypeEnum.InventoryChanged, EventTriggerPassedEnum.AlwaysTrue),
                ],
                CombineTypeEnum.AND),
        });
        table.Add(Key.RollMultiplierButtonEnabled, new CombinedConditionConfig([new RoomIndexConditionConfig(2, CompareTypeEnum.GEQUAL)], CombineTypeEnum.AND));
        table.Add(Key.RingrollPushSchedulersConfig, new PushSchedulersConfig(
            PushSchedulerGroupEnum.DiceRecharge,
            new BalanceRechargePushSchedulerConfig(
                GameCurrencyConsts.DICE,
                [
                    DiceReady(PushNotificationIdEnum.RECHARGE_DICE, 0), DiceReady(PushNotificationIdEnum.RECHARGE_DICE_REMINDER_1, 1),
                    DiceReady(PushNotificationIdEnum.RECHARGE_DICE_REMINDER_2, 2),
                ])));
    }

    static PushNotificationConfig DiceReady(PushNotificationIdEnum id, int days) =>
        new((int)id, days * 24 * 60, LocalizationConsts.PUSH_DICERECHARGE_TITLE, LocalizationConsts.PUSH_DICERECHARGE_BODY);

    static EventTriggerConditionConfig Watch(GameEventTriggerTypeEnum trigger, EventTriggerPassedEnum passState = EventTriggerPassedEnum.AlwaysFalse) =>
        new(trigger.ToString(), passState);
}
