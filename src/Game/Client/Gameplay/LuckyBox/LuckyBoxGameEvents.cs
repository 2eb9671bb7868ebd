using Services.Analytics;

namespace Client.Gameplay.LuckyBox;

public static class LuckyBoxGameEvents
{
    /// <summary>The player has chosen a box.</summary>
    public sealed class LuckyBoxClickedEvent(int luckyBoxId) : GameEvent
    {
        public int LuckyBoxId { get; } = luckyBoxId;
    }
}

public enum LuckyBoxAnalyticEventTypeEnum
{
    luckybox_picked = 0,
}

public sealed class LuckyBoxClickedAnalyticsPoint : EventBusAnalyticsPoint
{
    public LuckyBoxClickedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<LuckyBoxGameEvents.LuckyBoxClickedEvent>(OnClicked);

    void OnClicked(LuckyBoxGameEvents.LuckyBoxClickedEvent clicked) => AnalyticsService.Report(
        nameof(LuckyBoxAnalyticEventTypeEnum.luckybox_picked), _ => new() { [nameof(AnalyticParameterType.index)] = clicked.LuckyBoxId });
}
