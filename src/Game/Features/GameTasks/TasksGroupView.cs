using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Texts;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;

namespace Features.GameTasks;

public interface ITasksGroupView : IPoolableObject
{
    ILocalPool<int, IGameTaskItemView> TaskItemViewsPool { get; }
    ITasksProgressView TasksProgressView { get; }
    void SetElapsedTimeText(string text);
    void SetTitleText(string title);
}

public sealed class TasksGroupView : SceneBehaviourEx, ITasksGroupView
{
    public required TextProxy ElapsedTimeText { get; init; }
    public required TextProxy TitleText { get; init; }
    public required ITasksProgressView TasksProgressView { get; init; }

    /// <summary>Adds a row below the others.</summary>
    public required Func<IGameTaskItemView> TaskItemFactory { get; init; }

    public ILocalPool<int, IGameTaskItemView> TaskItemViewsPool => field ??= new LocalPool<int, IGameTaskItemView>([], TaskItemFactory);

    public void SetElapsedTimeText(string text) => ElapsedTimeText.SetText(text);
    public void SetTitleText(string title) => TitleText.SetText(title);
    public void OnSpawned() => SceneObject.SetActive(true);
    public void OnReturnToPool() => SceneObject.SetActive(false);
}

/// <summary>A group as the player sees it, and what happens when something of it is taken.</summary>
public sealed class TasksGroupViewModel : IMediator
{
    const int CheckpointsCount = 10;
    const float FlyDuration = 1;

    readonly GameTaskGroupEnum _group;
    readonly IGameTasksService _gameTasksService;
    readonly IRegs _regs;
    readonly ILogsService _logsService;
    readonly IEventBus _eventBus;
    readonly ITasksGroupView? _view;
    readonly List<GameTaskItemViewModel> _items = [];
    readonly List<TasksGroupProgressCheckpointViewModel> _checkpoints = [];

    public TasksGroupViewModel(
        GameTaskGroupEnum group, ILocalPool<GameTaskGroupEnum, ITasksGroupView> views, IGameTasksService gameTasksService, IRegs regs,
        ILogsService logsService, IEventBus eventBus)
    {
        (_group, _gameTasksService, _regs, _logsService, _eventBus) = (group, gameTasksService, regs, logsService, eventBus);
        views.ReturnToPoolById(group);
        _view = views.GetById(group);
        if (_view is null)
        {
            logsService.Error($"Can't get view for group type: {group}");
            return;
        }
        _view.TaskItemViewsPool.ReturnAllToPool();
        foreach (var item in GroupModel.AllTaskItemModels) _items.Add(new(this, item, _view.TaskItemViewsPool, _items.Count));
        for (int i = 0; i < CheckpointsCount; i++) _checkpoints.Add(new(this, GroupModel, _view.TasksProgressView.PointViewsPool, i));
        GroupModel.ElapsedTimeChanged += _view.SetElapsedTimeText;
        GroupModel.Updated += Update;
        _view.SetElapsedTimeText(GroupModel.ElapsedTimeText);
        Update();
    }

    public TasksGroupModel GroupModel => _gameTasksService.GetGroupModel(_group)!;
    public int CurrentGroupProgressPoints => GroupModel.CurrentGroupProgressPoints;
    public int TotalGroupPointsCount => GroupModel.TotalGroupPointsToComplete;

    /// <summary>0 as long as there is nothing to reach.</summary>
    public float ProgressNormalized => TotalGroupPointsCount > 0 ? (float)CurrentGroupProgressPoints / TotalGroupPointsCount : 0;

    public int ProgressPercent => (int)MathF.Round(ProgressNormalized * 100);

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId)
    {
        switch (component)
        {
            case not null when data.Is(MediatorCommandType.TaskItemUpdatedByWatcher):
                GroupModel.ScheduleUpdate();
                break;
            case TasksGroupProgressCheckpointViewModel { State: GameTaskCheckpointStateEnum.readyToTake } checkpoint
                when data.Is(MediatorCommandType.TaskPointRewardClicked):
                TakeCheckpoint(checkpoint.GroupProgressCheckpointModel!);
                break;
            case GameTaskItemViewModel { TaskItemModel.HasRewardToTake: true } item when data.Is(MediatorCommandType.TaskItemRewardClicked):
                TakeItem(item);
                break;
        }
    }

    void Update()
    {
        _view!.SetTitleText(_regs.Need<ILocalizationService>().Get($"TASK_GROUP_TITLE_{_group}"));
        var progress = _view.TasksProgressView;
        progress.SetMaxProgressPoints(TotalGroupPointsCount);
        progress.SetCurrentGroupProgressPoints(CurrentGroupProgressPoints);
        progress.SetInfo($"{ProgressPercent}");
        progress.SetVisible(ProgressNormalized < 1 || !GroupModel.IsAllTaken);
        foreach (var checkpoint in _checkpoints) checkpoint.Update();
        foreach (var item in _items) item.Update();
    }

    /// <summary>Marks the prize as taken and gives it in one step, so that a player who closes the game now gets it exactly once.</summary>
    void TakeCheckpoint(TasksGroupProgressCheckpointModel checkpoint)
    {
        checkpoint.SetTaken();
        if (checkpoint.Rewards is not { Count: > 0 } rewards)
        {
            _logsService.Verbose("rewards is null");
            GroupModel.ScheduleUpdate();
            return;
        }
        _regs.Need<IRewardsService>().Receive(new(
            rewards, $"TaskCheckpointRewards_{_group}", new(_ =>
            {
                _logsService.Verbose("received");
                _eventBus.Fire(new GameTasksGameEvents.GameTaskCheckpointCompletedEvent(checkpoint.Index));
                GroupModel.ScheduleUpdate();
            }),
            new GettingRewardsPopupId()));
    }

    /// <summary>The points count at once; their flight to the bar is only for show.</summary>
    void TakeItem(GameTaskItemViewModel item)
    {
        GroupModel.ChangeGroupProgressPoints(item.TaskPointsRewardValue);
        item.SetTaken();
        var from = item.View?.RewardIconTransform?.Position ?? ScreenUtils.CenterCoords;
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(_regs.Need<IRewardsService>().GetApplyOneRewardChainHandler(new(
            item.TaskItemModel.Reward, nameof(RewardRequestPointEnum.GameTasksCheckpoint), new(new DefaultFlyOriginProvider(_ => from), FlyDuration, new()),
            null, ApplyRewards: false)));
        chain.AppendLast(new ActionChainHandler(() =>
        {
            _eventBus.Fire(new GameTasksGameEvents.GameTaskItemCompletedEvent(item.TaskItemModel.Id));
            GroupModel.ScheduleUpdate();
        }, _logsService));
        chain.Run(new());
    }
}
