using Services.Analytics;

namespace Features.Feedback;

public static class FeedbackGameEvents
{
    /// <param name="selectedRating">Stars from 1.</param>
    public sealed class RatingSelectedEvent(int selectedRating) : GameEvent
    {
        public int SelectedRating { get; } = selectedRating;
    }

    public sealed class FeedbackSendEvent(int rating, string feedback) : GameEvent
    {
        public int Rating { get; } = rating;
        public string Feedback { get; } = feedback;
    }
}

public enum FeedbackAnalyticEventTypeEnum
{
    feedback_open = 0,
    feedback_sent = 1,
    feedback_clicked = 2,
}

public sealed class FeedbackSentAnalyticPoint : EventBusAnalyticsPoint
{
    public FeedbackSentAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<FeedbackGameEvents.FeedbackSendEvent>(sent => AnalyticsService.Report(
            nameof(FeedbackAnalyticEventTypeEnum.feedback_sent), receiver => new()
            {
                [nameof(AnalyticParameterType.review)] = sent.Feedback,
                [nameof(AnalyticParameterType.rating)] = receiver == AnalyticsTypeEnum.Firebase ? (object)sent.Rating : (float)sent.Rating,
            }));
}

public sealed class RatingSelectedBeforeOpenStoreAnalyticPoint : EventBusAnalyticsPoint
{
    public RatingSelectedBeforeOpenStoreAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<FeedbackGameEvents.RatingSelectedEvent>(OnRatingSelected);

    void OnRatingSelected(FeedbackGameEvents.RatingSelectedEvent rating)
    {
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = Create(),
            [AnalyticsTypeEnum.AppMetrica] = Create(),
            [AnalyticsTypeEnum.Firebase] = new(FirebaseNames.PostScore, new() { [FirebaseNames.Score] = rating.SelectedRating }),
        }, addCommonParams: true);

        AnalyticEventData Create() => new(
            nameof(AnalyticEventTypeEnum.rating_selected), new() { [nameof(AnalyticParameterType.value)] = (float)rating.SelectedRating });
    }
}
