using Core.Animations.State;
using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Features.GameTasks;

public interface IGameTaskItemView : IPoolableObject
{
    /// <summary>Where the reward flies from.</summary>
    RectTransform? RewardIconTransform { get; }

    void SetTitleText(string text);
    void SetRewardInfo(string text);
    void SetIconId(string iconId);
    void SetIndex(int index);
    void SetProgressNormalized(float progress);
    void SetProgressInfo(string text);
    void SetState(GameTaskStateEnum state);

    event Action? GetRewardClicked;
}

/// <summary>A task's row.</summary>
public sealed class GameTaskItemView : SceneBehaviourEx, IGameTaskItemView
{
    const float TakenAlpha = 0.75f;

    GameTaskStateEnum? _state;

    public event Action? GetRewardClicked;

    public required BaseButtonEx RewardButton { get; init; }
    public required TextProxy TitleText { get; init; }
    public required TextProxy ProgressText { get; init; }
    public required TextProxy RewardText { get; init; }

    /// <summary>Plays "inprogress", "readytotake" and "taken".</summary>
    public required AnimatorProxy Animator { get; init; }

    public required SceneObject Checkmark { get; init; }
    public required CanvasGroup Group { get; init; }

    // Outputs for the template.
    public EngineEventString IconIdChanged { get; } = new();
    public EngineEventFloat ProgressNormalizedChanged { get; } = new();
    public EngineEventString IndexChanged { get; } = new();
    public EngineEvent ReadyToGetPrize { get; } = new();
    public EngineEvent NotReadyToGetPrize { get; } = new();

    public RectTransform? RewardIconTransform => RewardButton.SceneObject.RectTransform;

    public void SetTitleText(string text) => TitleText.SetText(text);
    public void SetRewardInfo(string text) => RewardText.SetText(text);
    public void SetIconId(string iconId) => IconIdChanged.Invoke(iconId);
    public void SetIndex(int index) => IndexChanged.Invoke($"{index}");
    public void SetProgressNormalized(float progress) => ProgressNormalizedChanged.Invoke(progress);
    public void SetProgressInfo(string text) => ProgressText.SetText(text);

    public void SetState(GameTaskStateEnum state)
    {
        if (!Enum.IsDefined(state)) throw new ArgumentOutOfRangeException(nameof(state), state, null);
        bool isReady = state == GameTaskStateEnum.ReadyToTake;
        SceneObject.SetActive(state != GameTaskStateEnum.None);
        // Updates come often, and a row that has not changed must not hop.
        if (state != _state) Animator.TryPlayAnimation(new(state.ToString().ToLowerInvariant(), 1));
        _state = state;
        if (state == GameTaskStateEnum.None) return;
        RewardButton.SceneObject.SetActive(isReady);
        RewardButton.IsInteractive = isReady;
        Checkmark.SetActive(state != GameTaskStateEnum.InProgress);
        Group.Alpha = state == GameTaskStateEnum.Taken ? TakenAlpha : 1;
        (isReady ? ReadyToGetPrize : NotReadyToGetPrize).Invoke();
    }

    public void OnSpawned()
    {
        RewardButton.Clicked += OnRewardButtonClicked;
        SceneObject.SetActive(true);
    }

    public void OnReturnToPool()
    {
        RewardButton.Clicked -= OnRewardButtonClicked;
        SceneObject.SetActive(false);
    }

    void OnRewardButtonClicked() => GetRewardClicked?.Invoke();
}

public sealed class GameTaskItemViewModel : IMediatorComponent
{
    readonly IMediator _mediator;

    public GameTaskItemViewModel(IMediator mediator, GameTaskItemModel taskItemModel, ILocalPool<int, IGameTaskItemView> views, int index)
    {
        (_mediator, TaskItemModel, Index, ComponentId) = (mediator, taskItemModel, index, new(taskItemModel.Id));
        View = views.GetById(index);
        View?.GetRewardClicked += OnGetRewardClicked;
        taskItemModel.Updated += Update;
        taskItemModel.ChangedByWatcher += () => _mediator.Notify(this, new(MediatorCommandType.TaskItemUpdatedByWatcher), ComponentId);
        Update();
    }

    public MediatorComponentId? ComponentId { get; }
    public GameTaskItemModel TaskItemModel { get; }
    public int Index { get; }
    public IGameTaskItemView? View { get; }
    public int TaskPointsRewardValue => TaskItemModel.Reward?.Count ?? 0;

    public void Init(IMediator mediator, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }
    public void SetTaken() => TaskItemModel.SetTaken();

    public void Update()
    {
        if (View is not { } view) return;
        var progress = TaskItemModel.ProgressInfo;
        view.SetTitleText(TaskItemModel.GetTitleText());
        view.SetRewardInfo(TaskItemModel.GetRewardInfo());
        view.SetIconId(TaskItemModel.IconName);
        view.SetIndex(Index + 1);
        view.SetProgressNormalized(progress.NormalizedProgress);
        view.SetState(TaskItemModel.ItemState);
        view.SetProgressInfo($"{Math.Clamp(progress.CurrentValue, 0, Math.Max(0, progress.TargetValue))}/{progress.TargetValue}");
    }

    void OnGetRewardClicked()
    {
        if (!TaskItemModel.IsTaken) _mediator.Notify(this, new(MediatorCommandType.TaskItemRewardClicked), ComponentId);
    }
}
