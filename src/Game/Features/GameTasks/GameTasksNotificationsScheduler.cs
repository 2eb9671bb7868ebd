using Core.UI.Localization;
using Core.UI.Popups;
using Services.Configuration;
using Services.PushNotifications;

namespace Features.GameTasks;

public sealed class GameTasksPushSchedulerConfig(PushNotificationConfig[]? pushConfigs) : PushSchedulerConfig(PushSchedulerGroupEnum.GameTasks, pushConfigs)
{
    public GameTasksPushSchedulerConfig() : this(null) { }
}

/// <summary>Notifies a player who has looked at the last tasks when there are new ones.</summary>
public sealed class GameTasksNotificationsScheduler : EventBasedNotificationsScheduler
{
    readonly IGameTasksService _gameTasksService;

    public GameTasksNotificationsScheduler(
        IEventBus eventBus, ILazy<IPushNotificationsService> pushNotificationsService, ILocalizationService localizationService,
        IConfigProxy<PushSchedulersConfig> config, IGameTasksService gameTasksService)
        : base(eventBus, pushNotificationsService, localizationService, config)
    {
        _gameTasksService = gameTasksService;
        eventBus.Subscribe<GameTasksGameEvents.GameTaskCheckpointCompletedEvent>(_ => SchedulePushes());
        eventBus.Subscribe<PopupGameEvents.PopupOpenedEvent>(OnPopupOpened);
    }

    void OnPopupOpened(PopupGameEvents.PopupOpenedEvent opened)
    {
        if (opened.PopupType.Equals(new GameTasksPopupId().PopupId, StringComparison.OrdinalIgnoreCase)) SchedulePushes();
    }

    void SchedulePushes()
    {
        if (GetPlan<GameTasksPushSchedulerConfig>(PushSchedulerGroupEnum.GameTasks) is not { } plan) return;
        foreach (var (group, seconds) in _gameTasksService.NextRecycleTimesInSec)
            foreach (var push in plan.PushConfigs)
                SchedulePush((int)group, seconds / 60, push, LocalizationService.Get(push.Title ?? ""), LocalizationService.Get(push.Body ?? ""));
    }
}
