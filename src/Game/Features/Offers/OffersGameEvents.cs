using Services.Analytics;

namespace Features.Offers;

public static class OffersGameEvents
{
    /// <summary>The player is made an offer for the first time.</summary>
    public sealed class NewOfferCreatedEvent(string offerId) : GameEvent
    {
        public string OfferId => offerId;
    }

    /// <summary>The offer is available from now on. Fired once in each run of the game.</summary>
    public sealed class OfferRunEvent(string offerId) : GameEvent
    {
        public string OfferId => offerId;
    }

    public sealed class OfferStateChangedEvent(string offerId, OfferStateEnum prevState, OfferStateEnum newState) : GameEvent
    {
        public string OfferId => offerId;
        public string PrevState => prevState.ToString();
        public string NewState => newState.ToString();
    }

    public sealed class OfferEndedEvent(string offerId, OfferResultEnum result) : GameEvent
    {
        public string OfferId => offerId;
        public string Result => result.ToString();
    }
}

/// <summary>Names of events that are sent as they stand.</summary>
public enum OffersAnalyticEventTypeEnum
{
    offer_started = 0,
    offer_state_changed = 1,
    offer_ended = 2,
}

public enum OfferAnalyticParameterTypeEnum
{
    offer_id = 0,
}

public sealed class OfferStartedAnalyticsPoint : EventBusAnalyticsPoint
{
    public OfferStartedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<OffersGameEvents.NewOfferCreatedEvent>(started => AnalyticsService.Report(
            nameof(OffersAnalyticEventTypeEnum.offer_started), _ => new() { [nameof(OfferAnalyticParameterTypeEnum.offer_id)] = started.OfferId }));
}

public sealed class OfferStateChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public OfferStateChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<OffersGameEvents.OfferStateChangedEvent>(change => AnalyticsService.Report(
            nameof(OffersAnalyticEventTypeEnum.offer_state_changed), _ => new()
            {
                [nameof(OfferAnalyticParameterTypeEnum.offer_id)] = change.OfferId,
                [nameof(AnalyticParameterType.new_state)] = change.NewState,
                [nameof(AnalyticParameterType.prev_state)] = change.PrevState,
            }));
}

public sealed class OfferEndedAnalyticsPoint : EventBusAnalyticsPoint
{
    public OfferEndedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<OffersGameEvents.OfferEndedEvent>(ended => AnalyticsService.Report(
            nameof(OffersAnalyticEventTypeEnum.offer_ended), _ => new()
            {
                [nameof(OfferAnalyticParameterTypeEnum.offer_id)] = ended.OfferId,
                [nameof(AnalyticParameterType.result)] = ended.Result,
            }));
}
