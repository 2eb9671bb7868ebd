using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Features.GameTasks;

/// <summary>Which tasks there are, how many a day has, and what they pay.</summary>
public sealed record GameTasksConfig
{
    public Dictionary<GameTaskGroupEnum, TasksGroupConfig?> TaskGroups { get; init; } = [];

    /// <summary>The groups that the player gets.</summary>
    public GameTaskGroupEnum[] AvailableGroupTypes { get; init; } = [];

    /// <summary>For a checkpoint without configuration.</summary>
    public List<RewardEntity> RollbackRewards { get; init; } = [];
}

public sealed record TasksGroupConfig
{
    public GameTaskGroupEnum TasksGroup { get; init; }

    /// <summary>How long one set of tasks stays.</summary>
    public int FullIntervalSec { get; init; }

    public TasksGroupProgressConfig ProgressConfig { get; init; } = new();

    /// <summary>By their ids: all that can be drawn.</summary>
    public OrderedDictionary<string, GameTaskConfig?> TaskConfigs { get; init; } = [];

    /// <summary>How many tasks are drawn.</summary>
    public int TasksMaxCount { get; init; }
}

public sealed record TasksGroupProgressConfig
{
    /// <summary>The share of the set's points that fills the bar.</summary>
    public int TotalPointsPercent { get; init; }

    /// <summary>In the order of the bar.</summary>
    public TasksGroupProgressCheckpointConfig[] Checkpoints { get; init; } = [];

    public float TotalPointsPercentNormalized => Math.Clamp(TotalPointsPercent, 0, 100) * 0.01f;
}

public sealed record TasksGroupProgressCheckpointConfig
{
    /// <summary>Where it stands on the bar.</summary>
    public int PointsToCompletePercent { get; init; }

    public MultipliedRewardsConfig Rewards { get; init; } = new();

    public float PointsToCompletePercentNoramlized => PointsToCompletePercent * 0.01f;
}

[JsonByName]
public enum GameTaskGroupEnum
{
    Day = 1,
}

[JsonByName]
public enum GameTaskStateEnum
{
    /// <summary>Not among the tasks of this cycle, or not looked at yet.</summary>
    None = 0,
    InProgress = 1,
    ReadyToTake = 2,
    Taken = 3,
}

/// <summary>The names are also those of the animations.</summary>
[JsonByName]
public enum GameTaskCheckpointStateEnum
{
    none = 0,
    locked = 1,
    readyToTake = 2,
    taken = 3,
}
