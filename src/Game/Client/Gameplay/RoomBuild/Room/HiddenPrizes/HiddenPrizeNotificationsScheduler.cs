using Core.UI.Localization;
using Core.Utilities;
using Services.Configuration;
using Services.PushNotifications;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class HiddenPrizePushSchedulerConfig(PushNotificationConfig[]? pushConfigs) : PushSchedulerConfig(PushSchedulerGroupEnum.HiddenPrize, pushConfigs)
{
    public HiddenPrizePushSchedulerConfig() : this(null) { }
}

/// <summary>Notifies the player that a new prize is hidden, and reminds them of it. Only for the room whose prize was taken last.</summary>
public sealed class HiddenPrizeNotificationsScheduler : EventBasedNotificationsScheduler
{
    readonly IConfigProxy<ReturnByPushTapsConfig> _returnConfig;

    public HiddenPrizeNotificationsScheduler(
        IEventBus eventBus, ILazy<IPushNotificationsService> pushNotificationsService, ILocalizationService localizationService,
        IConfigProxy<PushSchedulersConfig> config, IConfigProxy<ReturnByPushTapsConfig> returnConfig)
        : base(eventBus, pushNotificationsService, localizationService, config)
    {
        _returnConfig = returnConfig;
        eventBus.Subscribe<HiddenPrizeEvents.HiddenPrizeTimerRestartedEvent>(OnCooldownRewardTimerRestartedEvent);
    }

    void OnCooldownRewardTimerRestartedEvent(HiddenPrizeEvents.HiddenPrizeTimerRestartedEvent restarted)
    {
        if (GetPlan<HiddenPrizePushSchedulerConfig>(PushSchedulerGroupEnum.HiddenPrize) is not { } plan) return;
        string room = LocalizationService.Get($"ROOM_NAME_{restarted.RoomIdString.ToUpperInvariant()}");
        foreach (var push in plan.PushConfigs)
        {
            string title = LocalizationService.Get(push.Title ?? "").FormatSafely(room);
            string body = _returnConfig.Config.TellReward(push.Id, LocalizationService.Get(push.Body ?? ""));
            SchedulePush(0, restarted.RewardCooldownSec / 60, push, title, body);
        }
    }
}
