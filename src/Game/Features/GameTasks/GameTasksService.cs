using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Services.Commands;
using Services.Configuration;
using Services.Profile;

namespace Features.GameTasks;

/// <summary>Small things to do each day. They count from the beginning of the game, also while the player can't see them yet.</summary>
public interface IGameTasksService : IService
{
    IReadOnlyDictionary<GameTaskGroupEnum, TasksGroupModel> AllTaskGroupModels { get; }

    /// <summary>A reward waits, of a task or on a bar.</summary>
    bool HasAnythingToReceive { get; }

    /// <summary>Nothing is left to do in any group.</summary>
    bool IsCompleted { get; }

    List<(GameTaskGroupEnum Group, int Seconds)> NextRecycleTimesInSec { get; }

    event Action? Updated;

    TasksGroupModel? GetGroupModel(GameTaskGroupEnum group);
    void RestartAllGroups();
    void RestartGroup(GameTaskGroupEnum groupType);
    void OpenTasksPopup();

    /// <summary>Requests an update of all states.</summary>
    void Actualize();
}

public sealed class GameTasksService(
    IRegs regs, IConfigProxy<GameTasksConfig> config, IGameTaskWatcherFactory watcherFactory, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IGameTasksService
{
    readonly IEventBus _eventBus = regs.Need<IEventBus>();
    readonly Dictionary<GameTaskGroupEnum, TasksGroupModel> _taskGroupModels = [];
    TickerWithInterval? _ticker;

    public event Action? Updated;

    public IReadOnlyDictionary<GameTaskGroupEnum, TasksGroupModel> AllTaskGroupModels => _taskGroupModels;

    public bool HasAnythingToReceive => IsReady && _taskGroupModels.Values.Any(
        static group => group.HasRewardToTake() || group.AllTaskItemModels.Any(static item => item.HasRewardToTake));

    public bool IsCompleted => _taskGroupModels.Values.All(static group => group is { IsGroupProgressFull: true, IsAllTaken: true });

    public List<(GameTaskGroupEnum Group, int Seconds)> NextRecycleTimesInSec =>
        [.. _taskGroupModels.Values.Select(static group => (group.GroupType, group.SecondsToNextCycle))];

    IPopupsService Popups => field ??= regs.Need<IPopupsService>();
    ITooltipsService Tooltips => field ??= regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IProfileService Profile => field ??= regs.Need<IProfileService>();
    IEngineLifecycle Lifecycle => field ??= regs.Need<IEngineLifecycle>();

    public TasksGroupModel? GetGroupModel(GameTaskGroupEnum group) => _taskGroupModels.GetValueOrDefault(group);

    public void RestartAllGroups()
    {
        foreach (var group in _taskGroupModels.Keys.ToArray()) RestartGroup(group);
    }

    public void RestartGroup(GameTaskGroupEnum groupType)
    {
        if (GetGroupModel(groupType) is { } group) group.Restart();
        else CreateGroup(groupType);
    }

    public void OpenTasksPopup()
    {
        if (IsReady)
        {
            Popups.ScheduleOpenCommand(new GameTasksPopupId(), new TasksPopupOpenParams(), new(AddRule: CommandAddRuleEnum.SkipIfExists));
            return;
        }
        LogsService.Warning("Service is not ready");
        Tooltips.Tell(Localization.Get(GameTasksLocalizationConsts.TASKS_LOADING), height: 0.35f, duration: 2, isAlone: true);
    }

    public void Actualize()
    {
        foreach (var group in _taskGroupModels.Values) group.ScheduleUpdate();
        _eventBus.Fire(new GameTasksGameEvents.GameTasksActualizedEvent(NextRecycleTimesInSec));
    }

    protected override Task InitAsyncInternal()
    {
        LogsService.Info("The tasks start.");
        // An earlier attempt may have failed halfway. The groups that it left behind would count everything twice.
        foreach (var group in _taskGroupModels.Values) group.Dispose();
        _taskGroupModels.Clear();
        _ticker?.Dispose();

        var saved = Profile.GetProfileComponent<GameTasksProfileComponent>();
        LogsService.Info($"{saved}");
        foreach (var group in config.Config.AvailableGroupTypes) CreateGroup(group);
        OnUpdated();
        saved.DataComponentChanged -= OnDataComponentChanged;
        saved.DataComponentChanged += OnDataComponentChanged;
        _ticker = new(Lifecycle);
        _ticker.IntervalTick += _ => OnTick();
        Ready();
        return Task.CompletedTask;
    }

    void CreateGroup(GameTaskGroupEnum groupType)
    {
        if (config.Config.TaskGroups.GetValueOrDefault(groupType) is null)
        {
            LogsService.Warning($"No config for group {groupType}");
            return;
        }
        var group = new TasksGroupModel(groupType, config, this, watcherFactory, regs, LogsService);
        _taskGroupModels[groupType] = group;
        group.Start();
        group.Updated += OnUpdated;
    }

    void OnTick()
    {
        foreach (var group in _taskGroupModels.Values) group.Tick();
    }

    void OnDataComponentChanged(object? sender, EventArgs e) => Actualize();

    void OnUpdated()
    {
        Updated?.Invoke();
        _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.GameTasksUpdated));
    }
}
