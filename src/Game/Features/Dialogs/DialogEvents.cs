using System.Globalization;
using Services.Analytics;

namespace Features.Dialogs;

public static class DialogGameEvents
{
    public sealed class DialogStartEvent(string dialogId) : GameEvent
    {
        public string DialogId { get; } = dialogId;
    }

    /// <param name="dialogStep">The sentence that is shown now, from 0.</param>
    public sealed class DialogStepChangedEvent(int dialogStep, string dialogId) : GameEvent
    {
        public int DialogStep { get; } = dialogStep;
        public string DialogId { get; } = dialogId;
    }

    /// <param name="dialogStep">The sentence that the player did not want to read.</param>
    public sealed class DialogSkipEvent(string dialogId, int dialogStep) : GameEvent
    {
        public string DialogId { get; } = dialogId;
        public int DialogStep { get; } = dialogStep;
    }
}

public enum DialogAnalyticEventTypeEnum
{
    dialog_started = 0,
    dialog_step_changed = 1,
    dialog_skipped = 2,
}

public sealed class DialogStartedAnalyticsPoint : EventBusAnalyticsPoint
{
    public DialogStartedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<DialogGameEvents.DialogStartEvent>(started => AnalyticsService.Report(
            nameof(DialogAnalyticEventTypeEnum.dialog_started), _ => new() { [nameof(AnalyticParameterType.dialogId)] = started.DialogId }));
}

public sealed class DialogSentenceChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public DialogSentenceChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<DialogGameEvents.DialogStepChangedEvent>(changed => AnalyticsService.Report(
            nameof(DialogAnalyticEventTypeEnum.dialog_step_changed), receiver => new()
            {
                [nameof(AnalyticParameterType.dialogId)] = changed.DialogId,
                // One receiver has always had it as a text.
                [nameof(AnalyticParameterType.step)] =
                    receiver == AnalyticsTypeEnum.Engine ? changed.DialogStep.ToString(CultureInfo.InvariantCulture) : changed.DialogStep,
            }));
}

public sealed class DialogSkippedAnalyticsPoint : EventBusAnalyticsPoint
{
    public DialogSkippedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<DialogGameEvents.DialogSkipEvent>(skipped => AnalyticsService.Report(
            nameof(DialogAnalyticEventTypeEnum.dialog_skipped), _ => new()
            {
                [nameof(AnalyticParameterType.dialogId)] = skipped.DialogId,
                [nameof(AnalyticParameterType.step)] = skipped.DialogStep,
            }));
}
