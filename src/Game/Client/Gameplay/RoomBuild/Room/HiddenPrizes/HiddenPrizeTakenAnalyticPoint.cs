using Services.Analytics;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class HiddenPrizeTakenAnalyticPoint : EventBusAnalyticsPoint
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    public HiddenPrizeTakenAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<HiddenPrizeEvents.HiddenPrizeTakenEvent>(OnRewardTaken);

    void OnRewardTaken(HiddenPrizeEvents.HiddenPrizeTakenEvent taken) => AnalyticsService.CallEvent(
        Receivers.ToDictionary(static receiver => receiver, _ => new AnalyticEventData(
            nameof(AnalyticEventTypeEnum.hidden_prize_taken),
            new Dictionary<string, object?> { [nameof(AnalyticParameterType.id_string)] = taken.RoomId })),
        addCommonParams: true);
}
