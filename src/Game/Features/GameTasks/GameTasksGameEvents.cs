using Services.Analytics;

namespace Features.GameTasks;

public static class GameTasksGameEvents
{
    /// <param name="nextRecycleTimesInSec">How long each group's cycle still lasts.</param>
    public sealed class GameTasksActualizedEvent(List<(GameTaskGroupEnum Group, int Seconds)> nextRecycleTimesInSec) : GameEvent
    {
        public List<(GameTaskGroupEnum Group, int Seconds)> NextRecycleTimesInSec => nextRecycleTimesInSec;
    }

    /// <summary>The player has taken the points of a task.</summary>
    public sealed class GameTaskItemCompletedEvent(string taskId) : GameEvent
    {
        public string TaskId => taskId;
    }

    /// <summary>The player has seen what a prize on the bar gave.</summary>
    public sealed class GameTaskCheckpointCompletedEvent(int checkpointId) : GameEvent
    {
        public int CheckpointId => checkpointId;
    }
}

public enum GameTasksAnalyticEventTypeEnum
{
    task_item_completed = 0,
    task_checkpoint_completed = 1,
}

public sealed class GameTaskItemCompletedAnalyticsPoint : EventBusAnalyticsPoint
{
    public GameTaskItemCompletedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameTasksGameEvents.GameTaskItemCompletedEvent>(completed => AnalyticsService.Report(
            nameof(GameTasksAnalyticEventTypeEnum.task_item_completed), receiver => new() { [GameTasksAnalytics.ParameterFor(receiver)] = completed.TaskId }));
}

public sealed class GameTaskCheckpointCompletedAnalyticsPoint : EventBusAnalyticsPoint
{
    public GameTaskCheckpointCompletedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameTasksGameEvents.GameTaskCheckpointCompletedEvent>(completed => AnalyticsService.Report(
            nameof(GameTasksAnalyticEventTypeEnum.task_checkpoint_completed),
            receiver => new() { [GameTasksAnalytics.ParameterFor(receiver)] = completed.CheckpointId }));
}

static class GameTasksAnalytics
{
    public static string ParameterFor(AnalyticsTypeEnum receiver) =>
        receiver == AnalyticsTypeEnum.Engine ? nameof(AnalyticParameterType.id_string) : nameof(AnalyticParameterType.day);
}
