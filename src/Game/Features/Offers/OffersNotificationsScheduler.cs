using Core.UI.Localization;
using Services.Configuration;
using Services.PushNotifications;

namespace Features.Offers;

public sealed class OffersPushSchedulerConfig(PushNotificationConfig[]? pushConfigs) : PushSchedulerConfig(PushSchedulerGroupEnum.Offers, pushConfigs)
{
    public OffersPushSchedulerConfig() : this(null) { }
}

/// <summary>
/// Tells the player that an offer is about to end. The intervals are negative: minutes before its end.
/// The default intervals are longer than the only offer lasts, so nothing is scheduled with them.
/// </summary>
public sealed class OffersNotificationsScheduler : EventBasedNotificationsScheduler
{
    readonly IOffersService _offersService;
    readonly ILogsService _logsService;

    public OffersNotificationsScheduler(
        IOffersService offersService, IEventBus eventBus, ILazy<IPushNotificationsService> pushNotificationsService,
        ILocalizationService localizationService, IConfigProxy<PushSchedulersConfig> config, ILogsService logsService)
        : base(eventBus, pushNotificationsService, localizationService, config)
    {
        (_offersService, _logsService) = (offersService, logsService);
        eventBus.Subscribe<OffersGameEvents.OfferRunEvent>(run => SchedulePushes(run.OfferId));
    }

    void SchedulePushes(string offerId)
    {
        if (GetPlan<OffersPushSchedulerConfig>(PushSchedulerGroupEnum.Offers) is not { } plan) return;
        if (_offersService.GetOfferModel(offerId) is not { } offer || !Enum.TryParse(offerId, ignoreCase: true, out OfferIdEnum id)) return;
        foreach (var push in plan.PushConfigs)
        {
            _logsService.Verbose($"[OffersNotificationsScheduler][SchedulePushes] Scheduling push for offer {id} with config {push}.");
            int minutesLeft = (int)(offer.OfferLeftTimeSec / 60);
            if (minutesLeft < Math.Abs(push.IntervalMinutes))
                _logsService.Verbose($"[OffersNotificationsScheduler][SchedulePushes] Offer {id} left time is less than interval minutes. Skipping.");
            else
                SchedulePush((int)id, minutesLeft, push, GetText("TITLE"), GetText("MESSAGE"));

            string GetText(string part) => LocalizationService.Get($"{push.Id}_{part}_{id}".ToUpperInvariant());
        }
    }
}
