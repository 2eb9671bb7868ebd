using System.Numerics;
using Core.Audio;
using Core.Input;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.LuckyBox;

public interface ILuckyBoxGameplayController
{
    LuckyBoxStateEnum State { get; }

    /// <summary>The player may open no more boxes.</summary>
    bool IsPickingCompleted { get; }

    void Start();

    /// <summary>Ends the visit; what has been won flies to its place.</summary>
    void Complete();

    bool IsBoxCompleted(int boxIndex);

    /// <summary>Where the box has burst, in the world; null for one that is not there.</summary>
    Vector3? GetBurstPlace(int boxIndex);

    void HandleClick(int boxIndex);

    /// <summary>Whether the visit is about to end by itself.</summary>
    void ShowEndsSoon(bool isSoon);
}

public enum LuckyBoxStateEnum
{
    None = 0,
    Setup = 1,
    SetupInProgress = 2,
    Start = 3,
    Playing = 4,
    ReadyToGetRewards = 5,
    GetRewardsInProgress = 6,
    ExitReady = 7,
    ExitInProgress = 8,
    Exited = 9,
}

/// <summary>One visit after the other, frame by frame: boxes appear, some of them are opened, what they held is collected.</summary>
public sealed class LuckyBoxGameplayController : ILuckyBoxGameplayController
{
    readonly ILuckyBoxActivity _activity;
    readonly IConfigProxy<LuckyBoxGameplayConfig> _gameplayConfig;
    readonly ITemplatesPool _templatesPool;
    readonly IAudioService _audioService;
    readonly IEventBus _eventBus;
    readonly ILogsService _logsService;
    readonly HashSet<int> _openedBoxIndexes = [];
    LuckyBoxContainerView? _container;
    LuckyBoxView? _pressedBox;

    /// <param name="templatesPool">Of the boxes and what they lie in.</param>
    public LuckyBoxGameplayController(ILuckyBoxActivity activity, IRegs regs, ITemplatesPool templatesPool)
    {
        (_activity, _templatesPool) = (activity, templatesPool);
        _gameplayConfig = regs.Config<LuckyBoxGameplayConfig>(LuckyBoxProjectConfigKeyEnum.LuckyBoxGameplayConfig);
        (_audioService, _eventBus, _logsService) = (regs.Need<IAudioService>(), regs.Need<IEventBus>(), regs.Need<ILogsService>());
        new FrameTicker(regs.Need<IEngineLifecycle>()).FrameTick += _ => OnFrameTick();
        regs.Need<IInputService>().InputTick += OnInput;
    }

    public LuckyBoxStateEnum State
    {
        get;
        private set
        {
            _logsService.Verbose($"[LuckyBoxGameplayController] SetState: {value}");
            field = value;
        }
    }

    public bool IsPickingCompleted => _openedBoxIndexes.Count >= TriesCount;

    LuckyBoxGameplayConfig Config => _gameplayConfig.Config;

    /// <summary>Never more than there are boxes.</summary>
    int TriesCount => Math.Min(_activity.TriesCount, _container?.LuckyBoxes.Count ?? int.MaxValue);

    public void Start() => State = LuckyBoxStateEnum.Setup;
    public void Complete() => State = LuckyBoxStateEnum.ReadyToGetRewards;
    public bool IsBoxCompleted(int boxIndex) => _openedBoxIndexes.Contains(boxIndex);
    public Vector3? GetBurstPlace(int boxIndex) => _container?.LuckyBoxes.ElementAtOrDefault(boxIndex)?.Fx.Transform.Position;

    public void ShowEndsSoon(bool isSoon) => _container?.EndsSoon.Invoke(isSoon);

    public void HandleClick(int boxIndex)
    {
        _audioService.PlaySound("luckybox_egg_touch");
        _activity.CancelAutoskip();
        if (State != LuckyBoxStateEnum.Playing) _logsService.Verbose($"[LuckyBoxContainerViewModel] HandleClick state: {State}");
        else if (IsPickingCompleted) _logsService.Verbose("[LuckyBoxContainerViewModel] Picking completed");
        else if (_openedBoxIndexes.Add(boxIndex)) Open(boxIndex);
    }

    /// <summary>Nothing can be dragged here. So a press that stays on one box opens it, however long it lasts.</summary>
    void OnInput(InputData input)
    {
        if (_container is null) return;
        bool isCovered = input.IsHoverOverUIElement || input.IsHoverOverUIElementOnButtonDown;
        var box = isCovered ? null : input.HoveredObject?.SceneObject.Get<LuckyBoxView>();
        if (input.AnyButtonDown)
        {
            _pressedBox = box;
            if (box is not null) _activity.CancelAutoskip();
        }
        else if (box != _pressedBox) _pressedBox = null;
        // A short press already reaches the collider as an ordinary click.
        if (input is { AnyButtonUp: true, IsSimpleClick: false }) _pressedBox?.InteractiveCollider.Click();
    }

    void Open(int boxIndex)
    {
        int sequenceIndex = _openedBoxIndexes.Count - 1;
        if (IsPickingCompleted) _container?.ChoosingChanged.Invoke(false);
        // The test automaton may choose a box that doesn't exist: it gives its prize, but nothing bursts.
        if (_container?.LuckyBoxes.ElementAtOrDefault(boxIndex) is { } box) box.Open(Config.BoxOpenLengthSec, () => OnBurst(boxIndex, sequenceIndex));
        else OnBurst(boxIndex, sequenceIndex);
        _eventBus.Fire(new LuckyBoxGameEvents.LuckyBoxClickedEvent(boxIndex));
    }

    void OnFrameTick()
    {
        switch (State)
        {
            case LuckyBoxStateEnum.Setup:
                State = LuckyBoxStateEnum.SetupInProgress;
                SetupAsync().Forget();
                break;
            case LuckyBoxStateEnum.Start:
                _activity.ActivityScreen?.SetViewState(nameof(LuckyBoxViewStateEnum.Play));
                _activity.TryStartAutoskip();
                State = LuckyBoxStateEnum.Playing;
                _container?.ChoosingChanged.Invoke(true);
                break;
            case LuckyBoxStateEnum.ReadyToGetRewards:
                State = LuckyBoxStateEnum.GetRewardsInProgress;
                _activity.CancelAutoskip();
                _container?.ChoosingChanged.Invoke(false);
                _audioService.PlaySound("luckybox_completed");
                CollectRewards();
                break;
            case LuckyBoxStateEnum.ExitReady:
                State = LuckyBoxStateEnum.ExitInProgress;
                _container?.PlayHide(Config.ContainerHideSec);
                Tweens.After(Config.ContainerHideSec, () => State = LuckyBoxStateEnum.Exited);
                break;
            case LuckyBoxStateEnum.Exited:
                State = LuckyBoxStateEnum.None;
                _templatesPool.ReturnInstanceToPool(_container?.SceneObject);
                _container = null;
                _activity.RequestExit();
                break;
        }
    }

    /// <summary>Without boxes there is nothing to play, and the player gets the board back.</summary>
    async Task SetupAsync()
    {
        var next = LuckyBoxStateEnum.Start;
        try
        {
            _openedBoxIndexes.Clear();
            string template = Config.ContainerPrefabName ?? "";
            _container = (await _templatesPool.GetInstanceAsync(template))?.Get<LuckyBoxContainerView>()
                ?? throw new InvalidOperationException($"There is no template \"{template}\".");
            _container.SetParent(_activity.Root);
            _container.Transform.LocalPosition = Vector3.Zero;
            foreach (var (index, box) in _container.LuckyBoxes.Index())
            {
                box.Restore();
                box.InteractiveCollider.SetOnClicked(() => HandleClick(index));
            }
            ShowProgress();
            _container.PlayAppear(Config.ContainerAppearSec);
            await MainLoop.Seconds(Config.ContainerAppearSec);
        }
        catch (Exception error)
        {
            _logsService.Exception("There are no lucky boxes to open.", error);
            next = LuckyBoxStateEnum.ExitReady;
        }
        if (State == LuckyBoxStateEnum.SetupInProgress) State = next;
    }

    /// <summary>All openings last the same time, so that the boxes burst in the order of the taps.</summary>
    void OnBurst(int boxIndex, int sequenceIndex)
    {
        _audioService.PlaySound("luckybox_egg_crack");
        ShowProgress();
        try { _activity.AddRewardToTake(boxIndex, sequenceIndex); }
        finally
        {
            if (State == LuckyBoxStateEnum.Playing && sequenceIndex + 1 >= TriesCount) Complete();
        }
    }

    void CollectRewards()
    {
        var end = new OneTimeCallback(() => State = LuckyBoxStateEnum.ExitReady);
        try
        {
            _activity.ActivityScreen?.SetViewState(nameof(LuckyBoxViewStateEnum.Completed));
            _activity.ReceiveAllRewards(() => end.Invoke());
        }
        catch (Exception error)
        {
            _logsService.Exception("What the lucky boxes held can't be shown.", error);
            end.Invoke();
        }
    }

    void ShowProgress() => _activity.ActivityScreen?.View?.InfoPanelView.SetProgressInfo($"{_openedBoxIndexes.Count}/{TriesCount}");
}
