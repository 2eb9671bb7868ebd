using Services.Analytics;

namespace Features.Tutorials;

public static class TutorialEvents
{
    public sealed class TutorialStartedEvent(TutorialShowParams args) : GameEvent
    {
        public TutorialShowParams Args { get; } = args;
    }

    /// <summary>Never fired so far: a tutorial can't be skipped yet.</summary>
    public sealed class TutorialSkippedEvent(TutorialShowParams args) : GameEvent
    {
        public TutorialShowParams Args { get; } = args;
    }
}

public sealed class TutorialStartedAnalyticPoint : EventBusAnalyticsPoint
{
    public TutorialStartedAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<TutorialEvents.TutorialStartedEvent>(started => AnalyticsService.Report("tutorial_step_started", _ => new()
        {
            ["tutorialStepType"] = started.Args.TutorialType.ToString(),
            ["tutorialId"] = started.Args.TutorialId.ToString(),
            ["requestPoint"] = started.Args.ShowPoint,
        }));
}
