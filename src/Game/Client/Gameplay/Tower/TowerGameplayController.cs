using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Lights;
using Core.Audio;
using Core.RandomValues;
using Core.Utilities;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Tower;

/// <summary>One run after the other, frame by frame: a slice glides over the tower, a tap cuts it, what hangs over falls.</summary>
public sealed class TowerGameplayController : ITowerGameplayController
{
    const string TowerTemplate = "tower_view", Layer = "tower";
    const float AppearDuration = 0.5f, MoverAppearDuration = 0.2f, AttentionDuration = 0.15f, PerfectDuration = 0.35f, ExitDuration = 0.7f,
        LightDuration = 0.5f, FocusDelay = 0.8f, LevelUpSoundDelay = 0.65f, ClearingTime = 0.25f;

    /// <summary>The player may still be tapping for the next roll: taps count only after a pause this long, or after the longest delay.</summary>
    const float FingerRest = 1.2f, LongestDelay = 4;

    /// <summary>Seconds from seeing a slice to dropping it, at the least.</summary>
    const float Reaction = 0.5f;

    /// <summary>From this height on a tower is celebrated, even if the run ends with a miss.</summary>
    const int GoodHeight = 5;

    /// <summary>Degrees a second for a missed slice that falls from a height of 1. From higher up it has more time to turn.</summary>
    const float MissSpin = 90;

    static readonly Vector3 Attention = new(0, 0.05f, 0), PerfectAttention = new(0.12f, 0.2f, 0.12f);

    readonly ITowerActivity _activity;
    readonly IConfigProxy<TowerGameplayConfig> _config;
    readonly ITemplatesPool _templatesProvider, _sliceViewProvider;
    readonly IRandomService _randomService;
    readonly ILightService? _lightService;
    readonly IProfileService _profileService;
    readonly IAudioService _audioService;
    readonly IEventBus _eventBus;
    readonly ILogsService _logsService;
    readonly TowerProgressTracker _progressTracker = new();

    /// <summary>Whatever the run has made, to be cleared away at its end.</summary>
    readonly List<TowerSliceViewModel> _slices = [];

    TowerView? _towerView;
    BoxCollider? _ground;
    TowerSliceViewModel? _mover;
    Vector3 _moverPosition, _moveDirection;
    double _tappedAt;
    bool _isTapMeant;

    /// <summary>Seconds that the player has seen this slice glide, without a lesson over it.</summary>
    float _seenFor;

    /// <param name="templatesProvider">Provides the tower and the containers of its slices.</param>
    /// <param name="sliceViewProvider">Provides the looks of the slices.</param>
    public TowerGameplayController(ITowerActivity activity, IRegs regs, ITemplatesPool templatesProvider, ITemplatesPool sliceViewProvider)
    {
        (_activity, _templatesProvider, _sliceViewProvider) = (activity, templatesProvider, sliceViewProvider);
        _config = regs.Config<TowerGameplayConfig>(TowerProjectConfigKeyEnum.TowerGameplay);
        (_randomService, _lightService, _profileService) = (regs.Need<IRandomService>(), regs.Resolve<ILightService>(), regs.Need<IProfileService>());
        (_audioService, _eventBus, _logsService) = (regs.Need<IAudioService>(), regs.Need<IEventBus>(), regs.Need<ILogsService>());
        new FrameTicker(regs.Need<IEngineLifecycle>()).FrameTick += OnFrameTick;
    }

    public event Action<TowerLevelChangeResult>? LevelChanged;

    public TowerStateEnum State { get; private set; }
    public bool IsTapTooMany => _seenFor < Reaction && RectUtils.RectIntersection(_progressTracker.TopSliceRect, MovingRect).GetArea() <= 0;
    public int CurrentLevel => _progressTracker.CurrentLevelIndex;
    public Vector3 CameraFocusPosition { get; private set; }
    public TowerProgressInfo ProgressInfo => _progressTracker.ProgressInfo;

    TowerGameplayConfig Config => _config.Config;
    RegistryProfileComponent Registry => _profileService.GetProfileComponent<RegistryProfileComponent>();
    int MaxLayerIndex => Config.MaxLayer + Registry.GetInt(nameof(RegistryKeyEnum.TowerHeightLevelInt), 0) * Config.MaxLayerStep;
    bool IsAutoskipEnabled => Registry.GetInt(nameof(RegistryKeyEnum.TowerEntersInt), 0) > Config.AutoskipOnEntersThreshold;
    float LayerHeight => Config.SliceHeight * CurrentLevel;
    Rect MovingRect => RectUtils.CreateRect(_moverPosition.ToVector2XZ(), _progressTracker.TopSliceRect.Size);

    public void Start() => State = TowerStateEnum.Setup;

    public void Complete() => State = TowerStateEnum.ReadyToGetRewards;

    public void Click()
    {
        if (State != TowerStateEnum.Playing || !_isTapMeant) return;
        _activity.ActivityScreen?.CancelAutoskip();
        Rect top = _progressTracker.TopSliceRect, moving = MovingRect;
        var kept = RectUtils.RectIntersection(top, moving);
        if (kept.GetArea() <= 0)
        {
            Miss();
            return;
        }
        var rest = RectUtils.RectSubtraction(moving, kept, out var cut);
        _logsService.Verbose($"[reminderArea = {rest.GetArea()}]");
        float precision = kept.GetArea() / top.GetArea();
        if (rest.GetArea() < top.GetArea() * Config.PerfectReminderAreaPercent)
        {
            precision = 1;
            Snap(top);
        }
        else Cut(kept, rest, cut);

        _progressTracker.RegisterProgressStep(CurrentLevel, precision);
        _activity.PrecisionRegistry.AddMeasurement(precision);
        if (CurrentLevel + 1 < MaxLayerIndex) State = TowerStateEnum.LevelUp;
        else
        {
            IncrementLayerIndex();
            _towerView?.Finished.Invoke();
            Complete();
        }
    }

    void OnFrameTick(float deltaTime)
    {
        if (EngineHost.Current.Input.WasPressed()) _tappedAt = EngineTime.Now;
        switch (State)
        {
            case TowerStateEnum.Setup:
                State = TowerStateEnum.SetupInProgress;
                PrepareAsync(SetupAsync, TowerStateEnum.Start).Forget();
                break;
            case TowerStateEnum.Start:
                _isTapMeant = false;
                if (IsAutoskipEnabled) _activity.ActivityScreen?.StartAutoskip();
                State = TowerStateEnum.Playing;
                break;
            case TowerStateEnum.Playing:
                _seenFor = _activity.IsCovered ? 0 : _seenFor + deltaTime;
                if (!_isTapMeant) AwaitFinger();
                MoveSlice(deltaTime);
                break;
            case TowerStateEnum.LevelUp:
                Tweens.After(LevelUpSoundDelay, () => _audioService.PlaySound(AudioConstsClient.TowerLevelUp));
                State = TowerStateEnum.LevelUpping;
                IncrementLayerIndex();
                PrepareAsync(SetupCurrentLevelAsync, TowerStateEnum.Playing).Forget();
                break;
            case TowerStateEnum.ReadyToGetRewards:
                State = TowerStateEnum.GetRewardsInProgress;
                _activity.ActivityScreen?.CancelAutoskip();
                _audioService.PlaySound(AudioConstsClient.TowerCompleted);
                PayRun();
                break;
            case TowerStateEnum.ExitReady:
                State = TowerStateEnum.ExitInProgress;
                HideTower();
                Tweens.After(ExitDuration, () => State = TowerStateEnum.Exited);
                break;
            case TowerStateEnum.Exited:
                State = TowerStateEnum.None;
                Clear();
                _activity.RequestExit();
                break;
        }
    }

    /// <summary>A run that can't go on ends here: the player gets what it was worth so far, and the board back.</summary>
    async Task PrepareAsync(Func<Task> prepare, TowerStateEnum next)
    {
        var waiting = State;
        try { await prepare(); }
        catch (Exception error)
        {
            _logsService.Exception($"The tower can't go on at layer {CurrentLevel}.", error);
            next = TowerStateEnum.ReadyToGetRewards;
        }
        if (State == waiting) State = next;
    }

    async Task SetupAsync()
    {
        _progressTracker.Restart(MaxLayerIndex, Config.StartRect);
        _progressTracker.RegisterProgressStep(0, 1);
        CameraFocusPosition = Vector3.Zero;
        _ground ??= PhysicsUtils.GetColliderPlane("tower_ground", Config.GroundSize, _activity.Root, Layers.Of(Layer));
        _towerView = (await _templatesProvider.GetInstanceAsync(TowerTemplate))?.Get<TowerView>()
            ?? throw new InvalidOperationException($"There is no template \"{TowerTemplate}\".");
        _towerView.Transform.SetParent(_activity.Root);
        _towerView.Transform.LocalPosition = Vector3.Zero;
        _towerView.ShowBoard();

        var first = await CreateSliceAsync(_progressTracker.TopSliceRect, 0);
        first.ShowAppearAnimation(AppearDuration);
        IncrementLayerIndex();
        await SetupCurrentLevelAsync();
        FocusCamera();
    }

    async Task SetupCurrentLevelAsync()
    {
        _towerView!.TopLayerPoint.Position = new(0, LayerHeight + Config.SliceHeight, 0);
        _moveDirection = Config.MoveDirections[CurrentLevel % Config.MoveDirections.Length];
        var top = _progressTracker.TopSliceRect;
        _moverPosition = At(top, LayerHeight) - _moveDirection * Config.MoverBounds;
        _seenFor = 0;
        _mover = await CreateSliceAsync(top, LayerHeight, _moverPosition);
        _mover.ShowAppearAnimation(MoverAppearDuration);
        _lightService?.CurrentLightView?.SetElevation(LayerHeight);
        Tweens.After(FocusDelay, FocusCamera, _towerView);
    }

    async Task<TowerSliceViewModel> CreateSliceAsync(Rect rect, float height, Vector3? place = null)
    {
        var slice = new TowerSliceViewModel(
            _towerView!.SlicesContainer, place ?? At(rect, height), new(rect.Width, Config.SliceHeight, rect.Height), _templatesProvider, _sliceViewProvider,
            _config);
        _slices.Add(slice);
        await slice.InitAsync();
        return slice;
    }

    /// <summary>As soon as taps count, the screen calls for them.</summary>
    void AwaitFinger()
    {
        if (_seenFor < Config.PlayingDelay || (_seenFor < LongestDelay && EngineTime.Now < _tappedAt + FingerRest)) return;
        _isTapMeant = true;
        _activity.ActivityScreen?.SetViewState(nameof(TowerViewStateEnum.Play));
    }

    /// <summary>Back and forth at constant speed, around the middle of the board.</summary>
    void MoveSlice(float deltaTime)
    {
        var bounds = Config.MoverBounds;
        _moverPosition += _moveDirection * ((Config.MoveSpeed + Config.DeltaStep * CurrentLevel) * deltaTime);
        var inside = _moverPosition with { X = Math.Clamp(_moverPosition.X, -bounds.X, bounds.X), Z = Math.Clamp(_moverPosition.Z, -bounds.Z, bounds.Z) };
        if (inside != _moverPosition) (_moverPosition, _moveDirection) = (inside, -_moveDirection);
        _mover?.SetPosition(_moverPosition);
    }

    void Miss()
    {
        _audioService.PlaySound("slice_miss");
        // It comes down on an edge and lies askew, so that it doesn't seem to have been put there.
        var top = _progressTracker.TopSliceRect;
        var away = Vector3.Normalize(_moverPosition - At(top, LayerHeight));
        _mover?.SetPhysicsEnabled(true, GetPush(top, MovingRect), new Vector3(away.Z, 0.6f, -away.X) * (MissSpin / MathF.Sqrt(LayerHeight)));
        if (CurrentLevel >= GoodHeight) _towerView?.Finished.Invoke();
        else _audioService.PlaySound("slot_loss");
        Complete();
    }

    /// <summary>A slice that is nearly perfect counts as perfect: the tower keeps its size.</summary>
    void Snap(Rect top)
    {
        var place = At(top, LayerHeight);
        _audioService.PlaySound("slice_perfect");
        _towerView?.OnPerfectSllice(place, new(top.Width, 1, top.Height));
        _mover?.SetPosition(place);
        _mover?.ShowAttentionAnimation(PerfectDuration, PerfectAttention);
    }

    void Cut(Rect kept, Rect rest, Rect cut)
    {
        _audioService.PlaySound("slice_cut");
        _towerView?.ShowIntersectionAnimation(
            new(cut.X, cut.MaxX, LayerHeight, LayerHeight + Config.SliceHeight, cut.Y, cut.MaxY), _randomService);
        _progressTracker.TopSliceRect = kept;
        SplitAsync(_mover, kept, rest, LayerHeight).Forget();
    }

    /// <summary>The whole slice goes when its two parts are there, so that no gap is seen.</summary>
    async Task SplitAsync(TowerSliceViewModel? whole, Rect kept, Rect rest, float height)
    {
        try
        {
            var lying = await CreateSliceAsync(kept, height);
            lying.ShowAttentionAnimation(AttentionDuration, Attention);
            var falling = await CreateSliceAsync(rest, height);
            falling.SetPhysicsEnabled(true, At(rest, 0) * Config.ReminderSlicePush + GetPush(kept, rest));
        }
        finally { whole?.Dispose(); }
    }

    /// <summary>Away from the tower, just quick enough to fall past the wider slices below instead of through them.</summary>
    Vector3 GetPush(Rect kept, Rect rest)
    {
        var start = Config.StartRect;
        var way = Vector3.Normalize(At(rest, 0) - At(kept, 0));
        float clear = Vector3.Dot(Vector3.Abs(way), new(start.Width + rest.Width, 0, start.Height + rest.Height)) / 2
            - Vector3.Dot(way, At(rest, 0) - At(start, 0));
        return way * (MathF.Max(clear, 0) / ClearingTime);
    }

    void IncrementLayerIndex()
    {
        _progressTracker.CurrentLevelIndex++;
        LevelChanged?.Invoke(new(_progressTracker.GetPrecision(CurrentLevel - 1)));
        _eventBus.Fire(new TowerGameEvents.TowerLevelChangedEvent(CurrentLevel));
    }

    void PayRun()
    {
        var end = new OneTimeCallback<object?>(_ => State = TowerStateEnum.ExitReady);
        try
        {
            _activity.ActivityScreen?.SetViewState(nameof(TowerViewStateEnum.Completed));
            _activity.ReceiveRewards(ProgressInfo, () => end.Invoke(null));
        }
        catch (Exception error)
        {
            _logsService.Exception("The tower's reward can't be shown.", error);
            end.Invoke(null);
        }
    }

    void HideTower()
    {
        _towerView?.HideBoard(ExitDuration);
        foreach (var slice in _slices)
        {
            slice.SetPhysicsEnabled(false);
            slice.Hide(ExitDuration);
        }
    }

    void Clear()
    {
        _activity.ActivityScreen?.CancelAutoskip();
        foreach (var slice in _slices) slice.Dispose();
        _slices.Clear();
        _templatesProvider.ReturnInstanceToPool(_towerView?.SceneObject);
        _towerView = null;
        _lightService?.CurrentLightView?.Container.MoveLocalYTo(0, LightDuration).SetEase(Ease.InOutSine);
    }

    void FocusCamera() => CameraFocusPosition = At(_progressTracker.TopSliceRect, LayerHeight);

    static Vector3 At(Rect rect, float height) => rect.Center.ToVector3XNY(height);
}
