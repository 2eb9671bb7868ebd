using Core.UI.Localization;
using Services.Configuration;

namespace Services.PushNotifications;

/// <summary>
/// Base of the features' schedulers: each listens to an event of its feature and plans anew. Without a notifications service, nothing is planned.
/// </summary>
/// <param name="pushNotificationsService">Bound after the features.</param>
public abstract class EventBasedNotificationsScheduler(
    IEventBus eventBus,
    ILazy<IPushNotificationsService> pushNotificationsService,
    ILocalizationService localizationService,
    IConfigProxy<PushSchedulersConfig> config) : IInitializable
{
    protected IEventBus EventBus { get; } = eventBus;
    protected ILocalizationService LocalizationService { get; } = localizationService;

    public virtual void TryInit() { }

    /// <summary>The feature's plan; null when the configuration has none.</summary>
    protected T? GetPlan<T>(PushSchedulerGroupEnum group) where T : PushSchedulerConfig => config.Config?.PushConfigs.GetValueOrDefault((int)group) as T;

    /// <summary>Takes the place of what was planned under the same id.</summary>
    /// <param name="idDelta">Added to the id of the configuration.</param>
    /// <param name="baseMinutes">Added to its interval.</param>
    protected void SchedulePush(int idDelta, int baseMinutes, PushNotificationConfig pushConfig, string titleLocalized, string bodyLocalized) =>
        pushNotificationsService.Value?.Schedule(new(
            idDelta + pushConfig.Id, titleLocalized, bodyLocalized, baseMinutes + pushConfig.IntervalMinutes, RemoveIfAlreadyExists: true));
}
