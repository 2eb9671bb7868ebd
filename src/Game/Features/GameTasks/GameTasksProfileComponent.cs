using Gameplay.Rewards;
using Services.JsonSerialization;
using Services.Profile;

namespace Features.GameTasks;

/// <summary>The tasks that were drawn, how far they are, and what they are going to pay.</summary>
public sealed class GameTasksProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.GameTasks)
{
    public Dictionary<GameTaskGroupEnum, TasksGroupData> TaskGroups { get; private set; } = [];

    public void SetGroupData(GameTaskGroupEnum group, TasksGroupData data)
    {
        TaskGroups[group] = data;
        IncrementRevision();
    }

    public void RemoveGroupData(GameTaskGroupEnum group)
    {
        if (TaskGroups.Remove(group)) IncrementRevision();
    }

    public void SetProgress(GameTaskGroupEnum group, int value)
    {
        if (!TaskGroups.TryGetValue(group, out var data)) return;
        data.ProgressData.CurrentTaskPointsProgress = value;
        IncrementRevision();
    }

    public void SetReceivedRewardPointsCount(GameTaskGroupEnum group, string taskId, int value) =>
        Change(group, taskId, task => task.ReceivedRewardPointsCount = value);

    public void SetTaskItemState(GameTaskGroupEnum group, string taskId, GameTaskStateEnum state) => Change(group, taskId, task => task.State = state);

    public void SetItemTaken(GameTaskGroupEnum group, string taskId, GameTaskStateEnum state) =>
        Change(group, taskId, task => (task.State, task.IsTaken) = (state, state == GameTaskStateEnum.Taken));

    /// <summary>The newer copy as a whole.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args) =>
        args.ComponentA.Revision > args.ComponentB.Revision ? args.ComponentA : args.ComponentB;

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not GameTasksProfileComponent other) return;
        foreach (var (group, data) in other.TaskGroups)
            if (TaskGroups.TryGetValue(group, out var own)) own.Replace(data);
            else TaskGroups[group] = data;
    }

    public override string ToString() => $"[{nameof(GameTasksProfileComponent)}: {string.Join("  |  ", TaskGroups.Values)} {base.ToString()}]";

    void Change(GameTaskGroupEnum group, string taskId, Action<GameTaskItemData> change)
    {
        if (TaskGroups.GetValueOrDefault(group)?.Tasks.GetValueOrDefault(taskId) is not { } task) return;
        change(task);
        IncrementRevision();
    }
}

/// <summary>One cycle of a group.</summary>
public sealed class TasksGroupData
{
    const int NotStarted = -1;

    public GameTaskGroupEnum TaskGroup { get; init; }

    /// <summary>By their ids, as they were drawn.</summary>
    [JsonMember("gameTasks")] public Dictionary<string, GameTaskItemData> Tasks { get; set; } = [];

    public TasksGroupProgressData ProgressData { get; init; } = new();

    /// <summary>Unix seconds.</summary>
    public long StartTimestamp { get; set; } = NotStarted;

    public bool IsAllRewardsTaken => ProgressData.IsAllRewardsTaken;

    /// <summary>Takes over another copy. Tasks that only this one has stay; for one that both have, the greater progress counts.</summary>
    public void Replace(TasksGroupData newData)
    {
        foreach (var (id, task) in newData.Tasks) Tasks[id] = GameTaskItemData.Merge(task, Tasks.GetValueOrDefault(id));
        StartTimestamp = newData.StartTimestamp;
        ProgressData.Checkpoints = [.. newData.ProgressData.Checkpoints];
        ProgressData.CurrentTaskPointsProgress = newData.ProgressData.CurrentTaskPointsProgress;
    }

    public override string ToString() =>
        $"{TaskGroup} from {StartTimestamp}: {string.Join(", ", Tasks.Values)}; {ProgressData.CurrentTaskPointsProgress} points";
}

public sealed class GameTaskItemData
{
    public string TaskId { get; init; } = "";

    /// <summary>Taken if the record has no state, until the next update.</summary>
    [JsonMember("taskState")] public GameTaskStateEnum State { get; set; } = GameTaskStateEnum.Taken;

    /// <summary>How often it has been done.</summary>
    public int ReceivedRewardPointsCount { get; set; }

    public bool IsTaken { get; set; }

    public static GameTaskItemData Merge(GameTaskItemData thisTask, GameTaskItemData? otherTask)
    {
        if (otherTask?.TaskId != thisTask.TaskId) otherTask = thisTask;
        return new()
        {
            TaskId = thisTask.TaskId,
            State = (GameTaskStateEnum)Math.Max((int)thisTask.State, (int)otherTask.State),
            ReceivedRewardPointsCount = Math.Max(thisTask.ReceivedRewardPointsCount, otherTask.ReceivedRewardPointsCount),
            IsTaken = thisTask.IsTaken || otherTask.IsTaken,
        };
    }

    public override string ToString() => $"{TaskId} {ReceivedRewardPointsCount} {State}";
}

public sealed class TasksGroupProgressData
{
    public int CurrentTaskPointsProgress { get; set; }
    public TasksGroupProgressCheckpointData[] Checkpoints { get; set; } = [];
    public bool IsAllRewardsTaken => Array.TrueForAll(Checkpoints, static checkpoint => checkpoint.IsTaken());
}

public sealed class TasksGroupProgressCheckpointData
{
    public GameTaskCheckpointStateEnum CheckpointState { get; set; } = GameTaskCheckpointStateEnum.locked;

    /// <summary>Drawn when the cycle began.</summary>
    public List<RewardEntity> Rewards { get; init; } = [];

    public bool IsTaken() => CheckpointState == GameTaskCheckpointStateEnum.taken;
}
