using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Data;
using Core.Animations.State;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Views.Locks;

/// <summary>A lock that stops further building until it is bought with keys. A room whose lock could not be loaded goes on without it.</summary>
public sealed class BlockerRoomStepViewModel(
    UnblockRoomStepConfig config, RoomViewModel roomViewModel, RoomItemContainer? stepViewContainer, ITemplatesPool lockViewPool,
    ITooltipsService tooltipsService, ILocalizationService localizationService, ICoroutineService coroutineService, ILogsService logsService)
    : BaseRoomStepViewModel(config, roomViewModel)
{
    const float UnlockDuration = 3, TooltipDuration = 2;

    IBuildBlockerView? _blockerView;
    bool _isReloading, _isDisposed;
    BuildBlockerStateEnum _currentBlockerState;

    /// <summary>Never raised.</summary>
    public event Action? Updated { add { } remove { } }

    /// <summary>Null until it has been loaded. Reading it before that starts the loading.</summary>
    public IBuildBlockerView? BlockerView
    {
        get
        {
            if (_blockerView is not null) return _blockerView;
            logsService.Error("Blocker view is null");
            ReloadLockViewTemplateAsync().Forget();
            return _blockerView;
        }
    }

    public override Vector3 WorldCoordsOfView => ViewTransform?.Position ?? Vector3.Zero;
    public override Vector3 AttentionPointCoords => WorldCoordsOfView;
    public override IAnimatorProxy? AnimatorProxy => _blockerView?.ThisAnimatorProxy;
    public override Transform? ViewTransform => _blockerView?.ThisTransform;

    public async Task InitAsync()
    {
        RoomViewModel.StepChanged += OnStepChanged;
        await ReloadLockViewTemplateAsync();
        UpdateBlockViewState();
    }

    public BuildBlockerStateEnum GetBlockerViewState(int targetStep) =>
        RoomViewModel.CurrentStep >= targetStep || targetStep == RoomViewModel.GetClosestStepIndex(RoomStepTypeEnum.UNBLOCK)
            ? BuildBlockerStateEnum.Active
            : BuildBlockerStateEnum.Frozen;

    protected override void AfterUpdateState(BuildRoomItemStateEnum state, RoomItemChangeSourceEnum source)
    {
        UpdateBlockViewState();
        switch (state, source)
        {
            case (BuildRoomItemStateEnum.Ready, RoomItemChangeSourceEnum.StepChange):
                var opened = _blockerView;
                var unlock = new AnimationRunParams(nameof(LockAnimationNameEnum.UnlockEnter), UnlockDuration);
                new PlayAnimationChainHandler(AnimatorProxy, coroutineService, unlock, logsService, waitAnimationEnd: true)
                    .RunStep(new CallbackChainParams(new(() =>
                    {
                        if (!_isDisposed) opened?.SetInteractive(false);
                    })));
                break;
            case (BuildRoomItemStateEnum.Ready, _):
                Rest(LockAnimationNameEnum.UnlockIdle, isInteractive: false);
                break;
            case (BuildRoomItemStateEnum.Broken, _):
                Rest(LockAnimationNameEnum.LockIdle, isInteractive: true);
                break;
        }
    }

    protected override void AfterDispose()
    {
        _isDisposed = true;
        RoomViewModel.StepChanged -= OnStepChanged;
        ReturnView();
    }

    async Task<IBuildBlockerView?> ReloadLockViewTemplateAsync()
    {
        if (_isReloading) return null;
        _isReloading = true;
        try
        {
            ReturnView();
            string? name = stepViewContainer?.BrokenAssetName;
            if (stepViewContainer is null || string.IsNullOrEmpty(name) || name.Equals("null", StringComparison.OrdinalIgnoreCase))
            {
                logsService.Error("Broken asset name is null or empty");
                return null;
            }
            logsService.Info($"Loading lock view {name}");
            var instance = await lockViewPool.GetInstanceAsync(name) ?? throw new InvalidOperationException($"There is no lock \"{name}\".");
            if (_isDisposed)
            {
                lockViewPool.ReturnInstanceToPool(instance);
                return null;
            }
            Place(instance, stepViewContainer.Container);
            return _blockerView;
        }
        catch (Exception error)
        {
            logsService.Exception($"A lock can't be shown: {error.Message}", error);
            return null;
        }
        finally
        {
            _isReloading = false;
        }
    }

    void Place(SceneObject instance, Transform container)
    {
        instance.SetActive(true);
        var view = instance.Get<IBuildBlockerView>() ?? throw new InvalidOperationException($"The lock \"{instance.Name}\" has no view.");
        instance.Transform.SetParent(container);
        instance.Transform.LocalPosition = Vector3.Zero;
        instance.Transform.LocalRotation = Quaternion.Identity;
        instance.Transform.LocalScale = Vector3.One;
        view.Init(this);
        view.ClickedEvent += OnClicked;
        _blockerView = view;
    }

    void ReturnView()
    {
        if (_blockerView is not { } view) return;
        _blockerView = null;
        view.ClickedEvent -= OnClicked;
        if (view.ThisSceneObject is not { } instance) return;
        view.Dispose();
        lockViewPool.ReturnInstanceToPool(instance);
    }

    void Rest(LockAnimationNameEnum state, bool isInteractive)
    {
        _blockerView?.SetInteractive(isInteractive);
        AnimatorProxy?.Play(new AnimationRunParams(state.ToString(), 1));
    }

    void OnStepChanged(int currentRoomStep) => UpdateBlockViewState();

    void UpdateBlockViewState()
    {
        _currentBlockerState = GetBlockerViewState(Step);
        _blockerView?.SetState(_currentBlockerState);
    }

    void OnClicked()
    {
        if (_currentBlockerState != BuildBlockerStateEnum.Active) return;
        tooltipsService.Tell(
            localizationService.Get(LocalizationConsts.ROOM_LOCK_VIEW_CLICK_TOOLTIP), height: 0.75f, TooltipDuration, isAlone: true);
    }
}

public enum BuildBlockerStateEnum
{
    None = 0,

    /// <summary>The next one to open, or open already.</summary>
    Active = 1,

    /// <summary>Others have to be opened first.</summary>
    Frozen = 2,
}

/// <summary>States of a lock's animator.</summary>
[JsonByName]
public enum LockAnimationNameEnum
{
    UnlockEnter = 0,
    UnlockIdle = 1,
    LockIdle = 2,
}

public interface IRoomBlockStepViewFactory
{
    BlockerRoomStepViewModel GetNewBlockView(RoomViewModel roomViewModel, UnblockRoomStepConfig config, RoomItemContainer? container);
}

public sealed class RoomBlockStepViewFactory(ITemplatesPool lockViewPool, ILogsService logsService, IRegs regs) : IRoomBlockStepViewFactory
{
    public BlockerRoomStepViewModel GetNewBlockView(RoomViewModel roomViewModel, UnblockRoomStepConfig config, RoomItemContainer? container) => new(
        config, roomViewModel, container, lockViewPool, regs.Need<ITooltipsService>(), regs.Need<ILocalizationService>(),
        regs.Need<ICoroutineService>(), logsService);
}
