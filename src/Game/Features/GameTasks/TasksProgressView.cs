using Core.Animations.State;
using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;
using Gameplay.Rewards;

namespace Features.GameTasks;

public interface ITasksProgressView
{
    ILocalPool<int, ITasksGroupProgressCheckpointView> PointViewsPool { get; }
    void SetCurrentGroupProgressPoints(int points);
    void SetMaxProgressPoints(int points);
    void SetInfo(string text);
    void SetVisible(bool isVisible);
}

/// <summary>The bar of a group, with the prizes on it.</summary>
public sealed class TasksProgressView : SceneBehaviourEx, ITasksProgressView
{
    public TextProxy? InfoText { get; init; }
    public required ReactiveProgressBarComponent ProgressBar { get; init; }
    public required CanvasGroup BarGroup { get; init; }

    /// <summary>Stands in the bar's place when it has gone.</summary>
    public required CanvasGroup DoneGroup { get; init; }

    /// <summary>Adds a prize to the bar.</summary>
    public required Func<ITasksGroupProgressCheckpointView> CheckpointFactory { get; init; }

    public ILocalPool<int, ITasksGroupProgressCheckpointView> PointViewsPool =>
        field ??= new LocalPool<int, ITasksGroupProgressCheckpointView>([], CheckpointFactory);

    public void SetCurrentGroupProgressPoints(int points) => ProgressBar.SetValue(points);
    public void SetMaxProgressPoints(int points) => ProgressBar.SetMaxValue(points);
    public void SetInfo(string text) => InfoText?.SetText(text);
    public void SetVisible(bool isVisible) => (BarGroup.Alpha, DoneGroup.Alpha) = isVisible ? (1, 0) : (0, 1);
}

/// <summary>Moves smoothly to each new value, as soon as the bar is visible.</summary>
public sealed class ReactiveProgressBarComponent : SceneBehaviourEx
{
    int _current, _target, _max;
    float _shown, _from, _elapsed;
    bool _isRunning;

    /// <summary>Output for the template: from 0 to 1.</summary>
    public EngineEventFloat ProgressChanged { get; } = new();

    /// <summary>Seconds.</summary>
    public float AnimationDuration { get; init; } = 0.5f;

    public void SetMaxValue(int value)
    {
        _max = value;
        TryStart();
    }

    public void SetValue(int value)
    {
        _target = value;
        TryStart();
    }

    protected override void OnUpdate(float delta)
    {
        if (!_isRunning) return;
        _elapsed += delta;
        float share = Math.Clamp(_elapsed / AnimationDuration, 0, 1);
        _shown = _from + (Normalize(_target) - _from) * share;
        _current = share < 1 ? (int)(_shown * _max) : _target;
        _isRunning = share < 1;
        ProgressChanged.Invoke(_shown);
    }

    void TryStart()
    {
        if (_target == _current) return;
        (_from, _elapsed, _isRunning) = (_shown, 0, true);
    }

    float Normalize(int value) => _max > 0 ? (float)value / _max : 0;
}

public interface ITasksGroupProgressCheckpointView : IPoolableObject
{
    event Action? Clicked;

    void SetIcon(string iconId);
    void SetRewardInfo(string text);
    void SetState(GameTaskCheckpointStateEnum state);

    /// <param name="position">From 0 to 1 along the bar.</param>
    void SetNormalizedPosition(float position);

    void SetClaimRewardDecorationVisible(bool isVisible);
    void SetVisible(bool isVisible);
    void SetLockIconVisible(bool isVisible);
}

public sealed class TasksGroupProgressCheckpointView : SceneBehaviourEx, ITasksGroupProgressCheckpointView
{
    GameTaskCheckpointStateEnum? _state;

    public event Action? Clicked;

    public required BaseButtonEx Button { get; init; }

    /// <summary>Plays "locked", "readytotake" and "taken".</summary>
    public required AnimatorProxy Animator { get; init; }

    public required TextProxy RewardText { get; init; }
    public required CanvasGroup ClaimDecoration { get; init; }
    public required CanvasGroup LockIcon { get; init; }
    public required CanvasGroup Group { get; init; }

    // Outputs for the template.
    public EngineEventString IconIdChanged { get; } = new();
    public EngineEventFloat NormalizedPositionChanged { get; } = new();

    public void SetIcon(string iconId) => IconIdChanged.Invoke(iconId);
    public void SetRewardInfo(string text) => RewardText.SetText(text);
    public void SetNormalizedPosition(float position) => NormalizedPositionChanged.Invoke(position);
    public void SetClaimRewardDecorationVisible(bool isVisible) => ClaimDecoration.Alpha = isVisible ? 1 : 0;
    public void SetVisible(bool isVisible) => Group.Alpha = isVisible ? 1 : 0;
    public void SetLockIconVisible(bool isVisible) => LockIcon.Alpha = isVisible ? 1 : 0;

    public void SetState(GameTaskCheckpointStateEnum state)
    {
        if (state != _state) Animator.TryPlayAnimation(new(state.ToString().ToLowerInvariant(), 1));
        _state = state;
    }

    public void OnSpawned()
    {
        Button.Clicked += OnButtonClicked;
        SceneObject.SetActive(true);
    }

    public void OnReturnToPool()
    {
        Button.Clicked -= OnButtonClicked;
        SceneObject.SetActive(false);
    }

    void OnButtonClicked() => Clicked?.Invoke();
}

/// <summary>Has a view as long as the cycle has a prize of this index.</summary>
public sealed class TasksGroupProgressCheckpointViewModel : IMediatorComponent
{
    readonly IMediator _mediator;
    readonly TasksGroupModel _group;
    readonly ILocalPool<int, ITasksGroupProgressCheckpointView> _views;
    ITasksGroupProgressCheckpointView? _view;

    public TasksGroupProgressCheckpointViewModel(
        IMediator mediator, TasksGroupModel group, ILocalPool<int, ITasksGroupProgressCheckpointView> views, int index)
    {
        (_mediator, _group, _views, Index, ComponentId) = (mediator, group, views, index, new(index));
        Update();
    }

    public MediatorComponentId? ComponentId { get; }
    public int Index { get; }
    public TasksGroupProgressCheckpointModel? GroupProgressCheckpointModel => _group.ProgressCheckointModels.ElementAtOrDefault(Index);
    public bool IsEnabled => GroupProgressCheckpointModel is { IsEnabled: true };
    public GameTaskCheckpointStateEnum State => GroupProgressCheckpointModel?.CheckpointState ?? GameTaskCheckpointStateEnum.none;
    public float NormalizedPosition => GroupProgressCheckpointModel?.NormalizedProgress ?? 0;
    public string IconSpriteId => GroupProgressCheckpointModel?.GetRewardIconSpriteId() ?? "";
    public string RewardInfo => GroupProgressCheckpointModel?.GetRewardInfo() ?? "";
    public IReadOnlyList<RewardEntity>? Rewards => GroupProgressCheckpointModel?.Rewards;
    public bool IsVisible => State is not (GameTaskCheckpointStateEnum.taken or GameTaskCheckpointStateEnum.none);
    public bool IsTaken => State == GameTaskCheckpointStateEnum.taken;

    public void Init(IMediator mediator, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }

    public void Update()
    {
        if (!IsEnabled)
        {
            _view?.Clicked -= OnClicked;
            _view = null;
            _views.ReturnToPoolById(Index);
            return;
        }
        if (_view is null)
        {
            _view = _views.GetById(Index);
            _view?.Clicked += OnClicked;
        }
        if (_view is not { } view) return;
        view.SetIcon(IconSpriteId);
        view.SetRewardInfo(RewardInfo);
        view.SetState(State);
        view.SetNormalizedPosition(NormalizedPosition);
        view.SetClaimRewardDecorationVisible(State == GameTaskCheckpointStateEnum.readyToTake);
        view.SetLockIconVisible(State == GameTaskCheckpointStateEnum.locked);
        view.SetVisible(IsVisible);
    }

    void OnClicked()
    {
        if (State == GameTaskCheckpointStateEnum.readyToTake) _mediator.Notify(this, new(MediatorCommandType.TaskPointRewardClicked), ComponentId);
    }
}
