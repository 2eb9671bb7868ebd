using Core.UI.Localization;
using Gameplay.Conditions;
using Services.Configuration;
using Services.Connectivity;

namespace Services.PushNotifications;

/// <summary>Plans, once a run and not before it is online, what a player gets who stays away from now on.</summary>
public sealed class BasicPushNotificationScheduler(
    IPushNotificationsService pushNotificationsService, IConfigProxy<PushNotificationsBasicScheduleConfig> config, ILocalizationService localizationService,
    IGameConditionsService gameConditionsService, IConnectivityService connectivityService, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService)
{
    const float OfflineDelay = 2;

    protected override async Task InitAsyncInternal()
    {
        while (!connectivityService.IsConnected) await MainLoop.Seconds(OfflineDelay);
        var schedule = config.Config;
        // What the features have planned in this run is still true.
        foreach (int id in schedule.PushIdsToClearAtStart.Except(pushNotificationsService.AllPlannedNotifications.Keys).ToArray())
            pushNotificationsService.CancelPendingNotification(id);
        foreach (var push in schedule.BasicPushes.Values)
        {
            if (push.Condition != null && !gameConditionsService.CheckConditionIdPassed(push.Condition)) continue;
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
