using Services.Analytics;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class HiddenPrizeTakenAnalyticPoint : EventBusAnalyticsPoint
{
    public HiddenPrizeTakenAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<HiddenPrizeEvents.HiddenPrizeTakenEvent>(OnRewardTaken);

    void OnRewardTaken(HiddenPrizeEvents.HiddenPrizeTakenEvent taken) => AnalyticsService.Report(
        nameof(AnalyticEventTypeEnum.hidden_prize_taken), _ => new() { [nameof(AnalyticParameterType.id_string)] = taken.RoomId });
}
