using System.Globalization;
using Core;
using Core.RandomValues;
using Core.UI.Localization;
using Core.Utilities;
using Gameplay.Rewards;
using Services.Configuration;
using Services.DateTimes;
using Services.Profile;

namespace Features.GameTasks;

/// <summary>
/// One set of tasks after the other, each for a fixed time. The state is always read from the profile, because a merge may have replaced it there.
/// </summary>
public sealed class TasksGroupModel(
    GameTaskGroupEnum group, IConfigProxy<GameTasksConfig> config, IGameTasksService service, IGameTaskWatcherFactory watcherFactory, IRegs regs,
    ILogsService logsService)
    : IDisposable
{
    const int MaxCheckpoints = 10;

    readonly IProfileService _profileService = regs.Need<IProfileService>();
    readonly IDateTimeService _dateTimeService = regs.Need<IDateTimeService>();
    readonly ILocalizationService _localizationService = regs.Need<ILocalizationService>();
    readonly List<GameTaskItemModel> _allTaskItemModels = [];
    readonly List<TasksGroupProgressCheckpointModel> _progressCheckpointModels = [];
    EndOfFrameOneActionBuffer? _updateBuffer;
    TasksGroupStateEnum _state;

    public event Action? Updated;

    /// <summary>Every second, with how long the cycle still lasts.</summary>
    public event Action<string>? ElapsedTimeChanged;

    public GameTaskGroupEnum GroupType => group;
    public TasksGroupData Data => Component.TaskGroups[group];

    public TasksGroupConfig Config => config.Config.TaskGroups.GetValueOrDefault(group)
        ?? throw new InvalidOperationException($"No config for group {group}");

    /// <summary>All tasks that can be drawn, not only those that were.</summary>
    public IReadOnlyList<GameTaskItemModel> AllTaskItemModels => _allTaskItemModels;

    public IReadOnlyList<TasksGroupProgressCheckpointModel> ProgressCheckointModels => _progressCheckpointModels;

    public int CurrentGroupProgressPoints
    {
        get => DataOrNull?.ProgressData.CurrentTaskPointsProgress ?? 0;
        set => Component.SetProgress(group, value);
    }

    public int AllProgressPointsFromTaskRewards =>
        _allTaskItemModels.Where(static item => item.ItemState != GameTaskStateEnum.None).Sum(static item => item.Reward?.Count ?? 0);

    public int TotalGroupPointsToComplete =>
        (int)MathF.Round(Config.ProgressConfig.TotalPointsPercentNormalized * AllProgressPointsFromTaskRewards);

    public float GroupProgressNormalized => (float)CurrentGroupProgressPoints / TotalGroupPointsToComplete;
    public bool IsGroupProgressFull => GroupProgressNormalized >= 1;
    public bool IsRewardTaken => DataOrNull is { IsAllRewardsTaken: true };
    public bool IsAllTaken => _allTaskItemModels.TrueForAll(static item => item.ItemState is GameTaskStateEnum.Taken or GameTaskStateEnum.None);
    public int SecondsToNextCycle => int.CreateSaturating(Data.StartTimestamp + Config.FullIntervalSec - _dateTimeService.NowTimestamp);

    public string ElapsedTimeText
    {
        get
        {
            var left = TimeSpan.FromSeconds(SecondsToNextCycle);
            return _state switch
            {
                TasksGroupStateEnum.ActiveWaiting => $"{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}",
                TasksGroupStateEnum.FinishedWaiting => _localizationService.Get("TASK_GROUP_START_SOON", "{0}").FormatSafely(
                    (left.Minutes / 60f + left.Hours + left.Seconds / 3600f).ToString("F1", CultureInfo.CurrentCulture)),
                _ => "",
            };
        }
    }

    IEngineLifecycle Lifecycle => field ??= regs.Need<IEngineLifecycle>();
    IRandomService Random => field ??= regs.Need<IRandomService>();

    GameTasksProfileComponent Component => _profileService.GetProfileComponent<GameTasksProfileComponent>();
    TasksGroupData? DataOrNull => Component.TaskGroups.GetValueOrDefault(group);

    /// <summary>Goes on with the saved cycle, or begins the first one.</summary>
    public void Start()
    {
        foreach (var (id, task) in Config.TaskConfigs)
            if (task is not null && watcherFactory.GetWatcher(task) is { } watcher) _allTaskItemModels.Add(new(task, this, watcher, _localizationService));
            else logsService.Error($"The task {id} is left out: {(task is null ? "it has no record" : $"its record does not fit its type {task.Type}")}.");
        TryRebuildData();
        foreach (var item in _allTaskItemModels) item.Init();
        for (int i = 0; i < MaxCheckpoints; i++) _progressCheckpointModels.Add(new(i, this));
        ActualizeState();
    }

    public void Dispose()
    {
        _updateBuffer?.Dispose();
        foreach (var item in _allTaskItemModels) item.Dispose();
    }

    // ---- tasks -----------------------------------------------------------------------------

    public GameTaskStateEnum GetItemState(string taskId) => FindTask(taskId)?.State ?? GameTaskStateEnum.None;
    public int GetReceivedRewardPointsCount(string taskId) => FindTask(taskId)?.ReceivedRewardPointsCount ?? 0;
    public void SetReceivedRewardPointsCount(string taskId, int value) => Component.SetReceivedRewardPointsCount(group, taskId, value);
    public void SetItemTaken(string taskId, GameTaskStateEnum state) => Component.SetItemTaken(group, taskId, state);

    public void UpdateItemState(string taskId)
    {
        if (FindTask(taskId) is not { } task) return;
        var state = task.IsTaken ? GameTaskStateEnum.Taken
            : Config.TaskConfigs.GetValueOrDefault(taskId) is { } goal && task.ReceivedRewardPointsCount >= goal.TargetValue ? GameTaskStateEnum.ReadyToTake
            : GameTaskStateEnum.InProgress;
        if (state != task.State) Component.SetTaskItemState(group, taskId, state);
    }

    /// <summary>The points never go beyond a full bar.</summary>
    public void ChangeGroupProgressPoints(int delta)
    {
        if (DataOrNull is not null) CurrentGroupProgressPoints = Math.Clamp(CurrentGroupProgressPoints + delta, 0, TotalGroupPointsToComplete);
    }

    // ---- checkpoints -----------------------------------------------------------------------

    public bool HasRewardToTake() =>
        DataOrNull?.ProgressData.Checkpoints.Any(static checkpoint => checkpoint.CheckpointState == GameTaskCheckpointStateEnum.readyToTake) == true;

    public GameTaskCheckpointStateEnum GetCheckpointState(int index) => FindCheckpoint(index)?.CheckpointState ?? GameTaskCheckpointStateEnum.none;
    public bool GetCheckpointEnabled(int index) => FindCheckpoint(index) is not null;
    public List<RewardEntity>? GetCheckpointRewards(int index) => FindCheckpoint(index)?.Rewards;

    /// <summary>1, the end of the bar, while there are no points to reach.</summary>
    public float GetNormalizedProgress(int index) =>
        TotalGroupPointsToComplete is > 0 and var total ? (float)GetPointsToCompleteCheckpoint(index) / total : 1;

    public int GetPointsToCompleteCheckpoint(int index)
    {
        if (Config.ProgressConfig.Checkpoints.ElementAtOrDefault(index) is not { } checkpoint) return 0;
        int total = TotalGroupPointsToComplete;
        return Math.Min(Math.Max((int)MathF.Round(checkpoint.PointsToCompletePercentNoramlized * total), 0), total);
    }

    public void UpdateCheckpointState(int index)
    {
        if (GetCheckpointState(index) == GameTaskCheckpointStateEnum.taken) return;
        SetCheckpointState(index, CurrentGroupProgressPoints >= GetPointsToCompleteCheckpoint(index)
            ? GameTaskCheckpointStateEnum.readyToTake
            : GameTaskCheckpointStateEnum.locked);
    }

    public void SetCheckpointState(int index, GameTaskCheckpointStateEnum state)
    {
        if (FindCheckpoint(index) is not { } checkpoint || checkpoint.CheckpointState == state) return;
        checkpoint.CheckpointState = state;
        if (state == GameTaskCheckpointStateEnum.taken) _profileService.Save(nameof(SaveProfileLocationEnum.ForceSave), "");
    }

    // ---- cycles ----------------------------------------------------------------------------

    /// <summary>Every second.</summary>
    public void Tick()
    {
        if (!service.IsReady) return;
        switch (_state)
        {
            case TasksGroupStateEnum.ActiveEntered:
                TrySetState(TasksGroupStateEnum.ActiveWaiting);
                break;
            case TasksGroupStateEnum.FinishedEntered:
                TrySetState(TasksGroupStateEnum.FinishedWaiting);
                break;
            case TasksGroupStateEnum.RestartEntered:
                Restart();
                ActualizeState();
                break;
            default:
                ActualizeState();
                break;
        }
        ElapsedTimeChanged?.Invoke(ElapsedTimeText);
    }

    /// <summary>Begins a new cycle. What was not taken of the old one is gone.</summary>
    public void Restart()
    {
        Component.RemoveGroupData(group);
        TryRebuildData();
        ScheduleUpdate();
    }

    /// <summary>Updates the states a moment later, and only once however often it is called.</summary>
    public void ScheduleUpdate()
    {
        _updateBuffer ??= new(Lifecycle, framesToSkip: 1);
        _updateBuffer.ReplaceAction(Update);
    }

    void Update()
    {
        foreach (var item in _allTaskItemModels) item.Update();
        foreach (var checkpoint in _progressCheckpointModels) checkpoint.Update();
        Updated?.Invoke();
    }

    void TryRebuildData()
    {
        if (DataOrNull is not null) return;
        var settings = Config;
        var drawn = _allTaskItemModels.Where(static item => item.CanBeDone).Select(static item => item.Config)
            .Randomize().DistinctBy(static task => task.Id).Take(settings.TasksMaxCount);
        Component.SetGroupData(group, new()
        {
            TaskGroup = settings.TasksGroup,
            Tasks = drawn.ToDictionary(static task => task.Id, static task => new GameTaskItemData { TaskId = task.Id, State = task.DefaultState }),
            ProgressData = new()
            {
                Checkpoints =
                [
                    .. settings.ProgressConfig.Checkpoints.Select(
                        (_, index) => new TasksGroupProgressCheckpointData { Rewards = GetCheckpointRandomRewards(index) }),
                ],
            },
            StartTimestamp = _dateTimeService.NowDayStartTimestamp,
        });
    }

    List<RewardEntity> GetCheckpointRandomRewards(int index) =>
        Config.ProgressConfig.Checkpoints.ElementAtOrDefault(index) is { } checkpoint
            ? checkpoint.Rewards.GetRandomRewards(Random, _profileService.GlobalProgressLevelInt)
            : config.Config.RollbackRewards;

    void ActualizeState()
    {
        long start = Data.StartTimestamp, now = _dateTimeService.NowTimestamp;
        if (now < start || now > start + Config.FullIntervalSec) TrySetState(TasksGroupStateEnum.RestartEntered);
        else if (IsGroupProgressFull && IsRewardTaken)
        {
            if (_state != TasksGroupStateEnum.FinishedWaiting) TrySetState(TasksGroupStateEnum.FinishedEntered);
        }
        else if (_state != TasksGroupStateEnum.ActiveWaiting) TrySetState(TasksGroupStateEnum.ActiveEntered);
    }

    void TrySetState(TasksGroupStateEnum newState)
    {
        if (_state == newState) return;
        logsService.Info($"Set state from {_state} to {newState}");
        _state = newState;
        ScheduleUpdate();
    }

    GameTaskItemData? FindTask(string taskId) => DataOrNull?.Tasks.GetValueOrDefault(taskId);
    TasksGroupProgressCheckpointData? FindCheckpoint(int index) => DataOrNull?.ProgressData.Checkpoints.ElementAtOrDefault(index);
}

/// <summary>An "Entered" state lasts for one tick, a second.</summary>
public enum TasksGroupStateEnum
{
    NotInited = 0,
    ActiveEntered = 1,
    ActiveWaiting = 2,
    FinishedEntered = 3,
    FinishedWaiting = 4,
    RestartEntered = 5,
}
