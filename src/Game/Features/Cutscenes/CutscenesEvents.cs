using Services.Analytics;

namespace Features.Cutscenes;

public static class CutscenesEvents
{
    public sealed class CutsceneStartEvent(string cutsceneId) : GameEvent
    {
        public string CutsceneId { get; } = cutsceneId;
    }

    /// <param name="slideIndex">The slide that begins, from 0.</param>
    public sealed class CutsceneSlideChangedEvent(string cutsceneId, int slideIndex) : GameEvent
    {
        public string CutsceneId { get; } = cutsceneId;
        public int SlideIndex { get; } = slideIndex;
    }

    /// <param name="slideIndex">How far the player had come; -1 before the first slide.</param>
    public sealed class CutsceneSkippedEvent(string cutsceneId, int slideIndex) : GameEvent
    {
        public string CutsceneId { get; } = cutsceneId;
        public int SlideIndex { get; } = slideIndex;
    }
}

public enum CutscenesAnalyticEventTypeEnum
{
    cutscene_slide_changed = 0,
    cutscene_started = 1,
    cutscene_skipped = 2,
}

public sealed class CutsceneStartAnalyticsPoint : EventBusAnalyticsPoint
{
    public CutsceneStartAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CutscenesEvents.CutsceneStartEvent>(started => AnalyticsService.Report(
            nameof(CutscenesAnalyticEventTypeEnum.cutscene_started), _ => new() { [nameof(AnalyticParameterType.cutsceneId)] = started.CutsceneId }));
}

public sealed class CutsceneSlideChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public CutsceneSlideChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CutscenesEvents.CutsceneSlideChangedEvent>(changed => AnalyticsService.Report(
            nameof(CutscenesAnalyticEventTypeEnum.cutscene_slide_changed), _ => new()
            {
                [nameof(AnalyticParameterType.cutsceneId)] = changed.CutsceneId,
                [nameof(AnalyticParameterType.index)] = changed.SlideIndex,
            }));
}

public sealed class CutsceneSkippedAnalyticsPoint : EventBusAnalyticsPoint
{
    public CutsceneSkippedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CutscenesEvents.CutsceneSkippedEvent>(skipped => AnalyticsService.Report(
            nameof(CutscenesAnalyticEventTypeEnum.cutscene_skipped), _ => new()
            {
                [nameof(AnalyticParameterType.cutsceneId)] = skipped.CutsceneId,
                [nameof(AnalyticParameterType.index)] = skipped.SlideIndex,
            }));
}
