using Core.UI.Localization;
using Gameplay.Conditions;
using Services.Configuration;
using Services.Connectivity;

namespace Services.PushNotifications;

/// <summary>Plans the notifications for a player who stays away from now on. Does so once a run, as soon as the game is online.</summary>
public sealed class BasicPushNotificationScheduler(
    IPushNotificationsService pushNotificationsService, IConfigProxy<PushNotificationsBasicScheduleConfig> config, ILocalizationService localizationService,
    IGameConditionsService gameConditionsService, IConnectivityService connectivityService, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService)
{
    const float OfflineDelay = 2;

    /// <summary>The computer may be offline for any time, and nothing else waits for this service.</summary>
    protected override bool MayWaitForPlayer => true;

    protected override async Task InitAsyncInternal()
    {
        while (!connectivityService.IsConnected) await MainLoop.Seconds(OfflineDelay);
        var schedule = config.Config;
        // The notifications that features have already planned in this run stay.
        foreach (int id in schedule.PushIdsToClearAtStart.Except(pushNotificationsService.AllPlannedNotifications.Keys).ToArray())
            pushNotificationsService.CancelPendingNotification(id);
        foreach (var push in schedule.BasicPushes.Values)
        {
            if (push.Condition is not null && !gameConditionsService.CheckConditionIdPassed(push.Condition)) continue;
            pushNotificationsService.Schedule(new(
                push.Id, localizationService.Get(push.Title ?? ""), localizationService.Get(push.Body ?? ""), push.IntervalMinutes,
                RemoveIfAlreadyExists: true));
        }
        Ready();
    }
}

public sealed class PushNotificationsSchedulerIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    // The services' controller keeps it.
    protected override void DoInstallStep0() => _ = new BasicPushNotificationScheduler(
        regs.Need<IPushNotificationsService>(), regs.Config<PushNotificationsBasicScheduleConfig>(PushesProjectConfigKeyEnum.PushesBasicScheduleConfig),
        regs.Need<ILocalizationService>(), regs.Need<IGameConditionsService>(), regs.Need<IConnectivityService>(),
        serviceInitParams, LogsService);
}
