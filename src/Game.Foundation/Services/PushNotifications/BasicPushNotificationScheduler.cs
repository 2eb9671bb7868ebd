using Core.UI.Localization;
using Gameplay.Conditions;
using Services.Configuration;

namespace Services.PushNotifications;

/// <summary>Plans, once a run, what a player gets who stays away from now on.</summary>
public sealed class BasicPushNotificationScheduler(
    IPushNotificationsService pushNotificationsService, IConfigProxy<PushNotificationsBasicScheduleConfig> config, ILocalizationService localizationService,
    IGameConditionsService gameConditionsService, ServiceInitParams? serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService)
{
    protected override Task InitAsyncInternal()
    {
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
        return Task.CompletedTask;
    }
}

public sealed class PushNotificationsSchedulerIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    // The services' controller keeps it.
    protected override void DoInstallStep0() => _ = new BasicPushNotificationScheduler(
        regs.Need<IPushNotificationsService>(), regs.Config<PushNotificationsBasicScheduleConfig>(PushesProjectConfigKeyEnum.PushesBasicScheduleConfig),
        regs.Need<ILocalizationService>(), regs.Need<IGameConditionsService>(), serviceInitParams, LogsService);
}
