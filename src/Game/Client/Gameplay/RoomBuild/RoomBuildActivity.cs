using System.Numerics;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.UIs;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Screens;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.RoomBuild;

/// <summary>The mode in which the player builds the room. The rules are the room service's; this moves the camera, the screen and the rewards.</summary>
public interface IRoomBuildActivity : IActivity, IActivityRoot, IInteractableSetter
{
    void TryPurchaseBuildStep(Callback callback);
    void CompleteRoom(Callback? callback);
    void ReceiveRoomRewards(Callback? callback);
    void FocusCameraOnBuildPoint();
    void ResetCameraToDefaults(Vector3 coords);
    IRoomService RoomService { get; }

    /// <summary>Null before the first initialisation.</summary>
    IRoomBuildActivityScreen? ActivityScreen { get; }
}

public sealed class RoomBuildActivity : ActivitySingleton<RoomBuildActivity>, IRoomBuildActivity
{
    const float ScreenAnimationLength = 1, EnterGlide = 0.64f, StepGlide = 0.8f, RewardsGlide = 1, RewardFlight = 1;

    /// <summary>How far the camera follows to the next step: the whole room stays in view.</summary>
    const float FocusShare = 0.4f;

    static readonly Vector3 EnterPosition = new(0, 4, 0);

    IProfileService _profileService = null!;
    IRewardsService _rewardsService = null!;
    ICameraService _cameraService = null!;
    IConfigProxy<CameraControlConfig> _cameraControlConfig = null!;
    CameraMoveParameters _cameraMoveParameters = null!;
    CameraRotationParameters _cameraRotationParameters = null!;
    CameraZoomParameters _cameraZoomParameters = null!;

    public IRoomService RoomService => field ??= Regs.Need<IRoomService>();
    public IRoomBuildActivityScreen? ActivityScreen { get; internal set; }
    public CameraControlTypeEnum ControlType => _cameraControlConfig.Config.ControlType;

    protected override string ScopeName => nameof(GameLocationEnum.Build);

    public void SetInteractive(bool isInteractive) => ActivityScreen?.SetInteractive(isInteractive);

    /// <summary>Only pays; the caller advances the room.</summary>
    public void TryPurchaseBuildStep(Callback callback)
    {
        const string runPoint = nameof(RoomBuildPurchasePointEnum.BuildMainButton);
        var description = RoomService.GetCurrentRoomNextBuildStepPurchaseDescription(runPoint);
        if (RoomService.GetCurrentRoomNextStepPurchaseStrategy(runPoint) is not { } strategy)
        {
            LogsService.Error($"Purchase strategy is null for {description}");
            callback.Error(new CommonFailArgs(FailReasonEnum.Unknown, "Purchase strategy is null"));
            return;
        }
        strategy.Purchase(new(description, new(callback.Success, callback.Error)));
    }

    public void CompleteRoom(Callback? callback)
    {
        RoomService.TryChangeCurrentRoomStateWithEventRise(RoomStateEnum.Done);
        callback?.Success();
    }

    /// <summary>The player has all rewards at once; then they are shown, one by one.</summary>
    public void ReceiveRoomRewards(Callback? callback)
    {
        var flight = new ApplyRewardFlyParams(new DefaultFlyOriginProvider(_ => GetCompleteButtonCoords()), RewardFlight, EndWaitingDurationMultiplier: 0.8f);
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(new ActionChainHandler(ShowWholeRoom, LogsService));
        var rewards = RoomService.GetRoomRewards(RoomService.CurrentRoomId);
        chain.AppendLast(_rewardsService.ReceiveAndShow(rewards, nameof(RewardRequestPointEnum.RoomReward), flight));
        chain.AppendLast(new ActionChainHandler(() => callback?.Success(), LogsService));
        chain.Run(new());
    }

    /// <summary>Towards the place of the next step.</summary>
    public void FocusCameraOnBuildPoint()
    {
        // The step's rewards may land when the player is on the dice board again.
        if (!IsActive) return;
        if (RoomService.TryGetRoomStepViewModel(RoomService.CurrentRoomId, RoomService.SelectedRoomBuildStep + 1, out var next))
            _cameraService.ActiveCamera?.ForceLerpCoordsTo(Vector3.Lerp(EnterPosition, next.AttentionPointCoords, FocusShare), StepGlide);
    }

    /// <param name="coords">Ignored: the room is always seen from the same place.</param>
    public void ResetCameraToDefaults(Vector3 coords)
    {
        if (_cameraService.ActiveCamera is not { } camera) return;
        camera.ChangeControlType(ControlType, new(_cameraMoveParameters, _cameraRotationParameters, _cameraZoomParameters));
        camera.ForceLerpCoordsTo(EnterPosition, EnterGlide);
    }

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        Regs.Need<IEnabledService>().Register(this);
        Regs.Bind<IActivityRoot>(this);
        Regs.Need<IProjectConfigService>().RegisterDefaultValues(RoomBuildProjectConfigConsts.DEFAULT_CONFIGS);
        _cameraControlConfig = Regs.Config<CameraControlConfig>(RoomBuildProjectConfigConsts.CamControlParams);
        _cameraMoveParameters = new(
            Regs.Config<MoveParametersConfig>(RoomBuildProjectConfigConsts.CamMoveParams), static () => EnterPosition);
        _cameraRotationParameters = new(Regs.Config<RotationParametersConfig>(RoomBuildProjectConfigConsts.CamRotationParams));
        _cameraZoomParameters = new(Regs.Config<ZoomParametersConfig>(RoomBuildProjectConfigConsts.CamZoomParams));
        _profileService = Regs.Need<IProfileService>();
        _rewardsService = Regs.Need<IRewardsService>();
        _cameraService = Regs.Need<ICameraService>();

        await new ChainOfHandlers(
        [
            new BuildingUIInitializer(Regs, this, Transform, LogsService),
            new FramesDelayChainHandler(Regs.Need<ICoroutineService>(), 1, LogsService),
        ], LogsService).RunAsync();
        initCallback?.Success();
    }

    protected override async Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        _profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.BuildEntersInt), 1);
        ResetCameraToDefaults(Vector3.Zero);
        ActivityScreen?.SetVisible(new(isVisible: true, isAnimated: true, ScreenAnimationLength));
        RoomService.UpdateRoomState();
        RoomService.DoOnBuildModeActive(true);
        afterEnter();
        await MainLoop.Seconds(ScreenAnimationLength);
        afterEnterAnimationCompleted();
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        ActivityScreen?.SetVisible(new(isVisible: false, isAnimated: true, ScreenAnimationLength));
        RoomService.DoOnBuildModeActive(false);
        afterExit();
        return Task.CompletedTask;
    }

    void ShowWholeRoom()
    {
        if (_cameraService.ActiveCamera is not { } camera) return;
        camera.ForceLerpCoordsTo(EnterPosition, RewardsGlide);
        camera.ForceLerpZoomTo(_cameraZoomParameters.ZoomDefault, RewardsGlide, clampToBorders: true);
    }

    Vector3 GetCompleteButtonCoords() => ActivityScreen?.View?.CompleteButtonView.Transform.Position ?? Vector3.Zero;
}

/// <summary>Where a step is bought.</summary>
[Services.JsonSerialization.JsonByName]
public enum RoomBuildPurchasePointEnum
{
    BuildMainButton = 0,
}

/// <summary>The whole room, small as a stage: the camera stands far away with a narrow view.</summary>
public static class RoomBuildProjectConfigConsts
{
    public const string CamControlParams = "RoomBuildCamControlParams", CamZoomParams = "RoomBuildCamZoomParams", CamMoveParams = "RoomBuildCamMoveParams",
        CamRotationParams = "RoomBuildCamRotationParams";

    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [CamControlParams] = new CameraControlConfig(CameraControlTypeEnum.LocalMoveXYZoom),
        [CamZoomParams] = new ZoomParametersConfig
        {
            ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = 49, ZoomMax = 159, ZoomDefault = 129, LerpSpeed = 4, Speed = 12,
        },
        [CamMoveParams] = new MoveParametersConfig
        {
            SpeedMult = 15, LerpSpeed = 42,
            MoveBounds = new() { SoftBounds = new(-8, 8, -4, 14, 0, 0), HardBounds = new(-11, 11, -6, 16, 0, 0), SpringEaseType = nameof(Ease.OutQuad) },
        },
        [CamRotationParams] = new RotationParametersConfig { MinX = -60, MaxX = -30, MinY = -45, MaxY = -45, DefaultX = -45, DefaultY = -45, IsClamped = true },
    };
}
