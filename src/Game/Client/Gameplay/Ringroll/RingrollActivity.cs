using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Pushes;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.States;
using Client.Gameplay.Ringroll.Table;
using Core;
using Core.Audio;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Coroutines;
using Core.Patterns.StateMachines;
using Core.UI.Localization;
using Core.UI.Screens;
using Gameplay.Rewards;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;
using Services.PushNotifications;

namespace Client.Gameplay.Ringroll;

/// <summary>The dice board as other modes see it. Its controllers are set while the board starts up, in the order of its start-up chain.</summary>
public interface IRingrollActivity : IInteractableSetter, IActivity, IActivityRoot
{
    /// <summary>The board stands, whether or not the player is on it.</summary>
    bool IsInitCompleted { get; }

    /// <summary>The tiles in the middle.</summary>
    IFieldCoverController? FieldCoverController { get; }

    IDiceRollService DiceRollService { get; }
    IRingrollActorController ActorViewController { get; set; }
    RingrollActivityScreenController ActivityScreenController { get; set; }
    IRingrollFieldController FieldController { get; set; }
    IRingrollTableController TableController { get; set; }
    RingrollDicesController DicesController { get; set; }

    /// <summary>Every slot in ring order, whether or not an item lies on it.</summary>
    List<BaseSlotViewModel> AllSlotsWithInslot { get; }

    IRollMultiplierService MultiplierService { get; }

    /// <summary>Buys one roll and carries it out; refused while the board is not idle. The game world takes no input until the callback; buttons do.</summary>
    void PurchaseRollDice(string point, Callback callback);

    BaseSlotViewModel GetCurrentSlotViewModel();
    void TryAutoroll(Callback callback);
    void RequestRollDice(string requestPoint, SingleCallback<CommandResult> callback);

    /// <summary>Walks the token from slot to slot; a walk under way is stopped and never reports its end.</summary>
    void ChangeActorPosition(ActorSlotsChangeParams args);

    /// <summary>At most <paramref name="count"/> slots, in random order.</summary>
    List<BaseSlotViewModel> GetSlotsAvailableForItems(InSlotItemTypeEnum itemType, int count);

    void SetVisible(bool isVisible);
}

/// <summary>The dice board, to which the player always comes back.</summary>
public sealed class RingrollActivity : ActivitySingleton<RingrollActivity>, IRingrollActivity, IRewardApplier, IGameCommandExecutor
{
    /// <summary>Seconds.</summary>
    const float ScreenAnimationLength = 1, CameraWayLength = 0.64f;

    /// <summary>Where the board lies once it has started.</summary>
    static readonly Vector3 OFFSET_FIELD_ROOT = -Vector3.UnitY * 0.29f;

    readonly RingrollStateMachineModel _stateMachineModel = new();
    ActorWalk _walk = null!;
    CameraStrategyParams _idleCamera = null!;
    KeyedConfigProxy<CameraControlConfig> _cameraControl = null!;

    /// <summary>Null when the tiles could not be made. The game goes on without them.</summary>
    public IFieldCoverController? FieldCoverController => field ??= Regs.Resolve<IFieldCoverController>();

    // Set by the start-up chain.
    public IRingrollActorController ActorViewController { get; set; } = null!;
    public RingrollActivityScreenController ActivityScreenController { get; set; } = null!;
    public IRingrollFieldController FieldController { get; set; } = null!;
    public IRingrollTableController TableController { get; set; } = null!;
    public RingrollDicesController DicesController { get; set; } = null!;

    public IDiceRollService DiceRollService => field ??= Regs.Need<IDiceRollService>();
    public IRollMultiplierService MultiplierService => field ??= Regs.Need<IRollMultiplierService>();
    public List<BaseSlotViewModel> AllSlotsWithInslot => FieldController.SlotContainerViewModels.ConvertAll(static slot => slot.SlotViewModel);

    protected override string ScopeName => nameof(GameLocationEnum.Ringroll);

    IEnabledService EnabledService => field ??= Regs.Need<IEnabledService>();
    ICoroutineService Coroutines => field ??= Regs.Need<ICoroutineService>();
    IAudioService Audio => field ??= Regs.Need<IAudioService>();
    ILocalizationService Localization => field ??= Regs.Need<ILocalizationService>();
    IGameTimeService GameTime => field ??= Regs.Need<IGameTimeService>();
    IGameCommandsService Commands => field ??= Regs.Need<IGameCommandsService>();
    IRewardsService Rewards => field ??= Regs.Need<IRewardsService>();
    IInSlotItemsService InSlotItems => field ??= Regs.Need<IInSlotItemsService>();

    RingrollActorProfileComponent Token => field ??= Regs.Need<IProfileService>().GetProfileComponent<RingrollActorProfileComponent>();

    /// <summary>The board takes no reward itself.</summary>
    public bool Apply(RewardEntity rewardEntity, string requestPoint) => false;

    // ---- start -----------------------------------------------------------------------------

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        EnabledService.Register(this);
        Regs.Bind<IActivityRoot>(this);
        var config = Regs.Config<RingrollConfig>(RingrollProjectConfigKeyEnum.RingrollConfig);
        _cameraControl = Regs.Config<CameraControlConfig>(RingrollProjectConfigKeyEnum.IdleCamControlParams);
        _idleCamera = new(
            new CameraMoveParameters(Regs.Config<MoveParametersConfig>(RingrollProjectConfigKeyEnum.IdleCamMoveParams),
                static () => RingrollConsts.IdleCameraCoords),
            new CameraRotationParameters(Regs.Config<RotationParametersConfig>(RingrollProjectConfigKeyEnum.IdleCamRotationParams)),
            new CameraZoomParameters(Regs.Config<ZoomParametersConfig>(RingrollProjectConfigKeyEnum.IdleCamZoomParams)));
        _walk = new(
            this, config, Regs.Config<RingrollActorConfig>(RingrollProjectConfigKeyEnum.RingrollActorConfig), Coroutines, Audio, LogsService);

        Transform.LocalPosition = config.Config.ContainerCoords;
        // The event bus keeps it alive.
        _ = new DiceRechargeNotificationsScheduler(
            EventBusInst, Regs.ResolveLazy<IPushNotificationsService>(), Localization,
            Regs.Config<PushSchedulersConfig>(RingrollProjectConfigKeyEnum.RingrollPushSchedulersConfig),
            Regs.Config<ReturnByPushTapsConfig>(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig));
        await new ChainOfHandlers(RingrollStartup.Create(this, Regs, config, CompleteStart, LogsService), LogsService).RunAsync();
        Transform.LocalPosition = OFFSET_FIELD_ROOT;

        var states = new Dictionary<RingrollStateEnum, IState>
        {
            [RingrollStateEnum.Idle] = new IdleRingrollState(), [RingrollStateEnum.Sandwich] = new SandwitchRingrollState(),
        };
        new RingrollStateMachine(states, _stateMachineModel, GameTime).Init();
        initCallback?.Success();
    }

    void CompleteStart()
    {
        // The save may be damaged, or the board have fewer slots than it had.
        if (Token.SlotIndex < 0 || Token.SlotIndex >= FieldController.SlotsCount) Token.SlotIndex = 0;
        PlaceToken();
        FieldController.SlotViewArrived += slotIndex =>
        {
            if (slotIndex == Token.SlotIndex && !_walk.IsWalking) PlaceToken();
        };
        DiceRollService.GiveBackBrokenOffRoll();
        ActivityScreenController?.SetViewState("idle");
        Rewards.RegisterApplier(this);
        Commands.RegisterExecutor(nameof(GameCommandEnum.PurchaseRollDice), this);
        Commands.RegisterExecutor(nameof(GameCommandEnum.TryAutoroll), this);
    }

    /// <summary>Puts the token on its slot, which reacts as if the token had just arrived.</summary>
    void PlaceToken()
    {
        ActorViewController.ActorWorldCoords = FieldController.GetSlotViewSurfaceCoords(Token.SlotIndex);
        GetCurrentSlotViewModel().ActorEnter();
    }

    // ---- coming and going ------------------------------------------------------------------

    protected override async Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        if (Regs.Resolve<ICameraService>()?.ActiveCamera is { } camera)
        {
            camera.ForceLerpCoordsTo(RingrollConsts.IdleCameraCoords, CameraWayLength);
            camera.ChangeControlType(_cameraControl.Config.ControlType, _idleCamera);
            camera.Rotator.ResetToDefault();
        }
        _stateMachineModel.TryDoCommand(RingrollCommandEnum.Init, null);
        ActivityScreenController?.SetVisible(new(true, isAnimated: true, ScreenAnimationLength));
        afterEnter();
        await MainLoop.Seconds(ScreenAnimationLength);
        afterEnterAnimationCompleted();
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        DicesController.HideDices();
        // A camera that is still gliding back from a roll would move the view of the next mode.
        Regs.Resolve<ICameraService>()?.ActiveCamera?.ResetToDefaultImmediate();
        ActivityScreenController?.SetVisible(new(false, isAnimated: true, ScreenAnimationLength));
        afterExit();
        return Task.CompletedTask;
    }

    public void SetVisible(bool isVisible)
    {
        FieldController.SetFieldVisible(isVisible);
        TableController?.SetVisible(isVisible);
        ActorViewController.SetActorVisible(isVisible);
    }

    public void SetInteractive(bool isInteractive) => ActivityScreenController?.SetInteractive(isInteractive);

    // ---- rolls -----------------------------------------------------------------------------

    public void ExecuteCommand(CommandExecutionParams args)
    {
        var callback = args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail);
        if (args is RollDiceCommandExecutionParams roll) PurchaseRollDice(roll.RequestPoint, callback);
        else if (args.CommandName.Equals(nameof(GameCommandEnum.TryAutoroll), StringComparison.OrdinalIgnoreCase)) TryAutoroll(callback);
        else args.Callback.Done(CommandResult.Fail);
    }

    public void PurchaseRollDice(string point, Callback callback)
    {
        // The player may press the roll button when a switch to another mode is queued already.
        if (_stateMachineModel.State != RingrollStateEnum.Idle || !IsActive)
        {
            callback.Error(new CommonFailArgs(FailReasonEnum.NotReady));
            return;
        }
        Game.Root?.SetGameInteractive(false);
        var end = new OneTimeCallback<FailArgs?>(fail =>
        {
            Game.Root?.SetGameInteractive(true);
            if (fail is null)
            {
                callback.Success();
                return;
            }
            if (fail.ReasonType == FailReasonEnum.NotEnough) Audio.PlaySound(AudioConstsClient.RollDiceNotEnough);
            callback.Error(fail);
        });
        try { DiceRollService.PurchaseRollDice(point, new(() => end.Invoke(null), end.Invoke)); }
        catch (Exception error)
        {
            LogsService.Exception("A roll broke off.", error);
            end.Invoke(new CommonFailArgs(FailReasonEnum.Unknown, error.Message));
        }
    }

    public void TryAutoroll(Callback callback) => DiceRollService.TryAutoroll(new(callback.Success));
    public void RequestRollDice(string requestPoint, SingleCallback<CommandResult> callback) => DiceRollService.RequestRollDice(requestPoint, callback);
    public void ChangeActorPosition(ActorSlotsChangeParams args) => _walk.Start(args);

    // ---- slots -----------------------------------------------------------------------------

    public BaseSlotViewModel GetCurrentSlotViewModel() => FieldController.GetSlotViewModel(Token.SlotIndex);

    public List<BaseSlotViewModel> GetSlotsAvailableForItems(InSlotItemTypeEnum itemType, int count)
    {
        var allowed = AllSlotsWithInslot.FindAll(slot => InSlotItems.IsSlotAvailableForInSlotItem(slot.SlotType));
        var free = allowed.FindAll(static slot => !slot.InSlotItem.HasInnerItem);
        // Keys may take the place of what lies there.
        return [.. (itemType == InSlotItemTypeEnum.Key && free.Count < count ? allowed : free).Randomize().Take(count)];
    }
}
