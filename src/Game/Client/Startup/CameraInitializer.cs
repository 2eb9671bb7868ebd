using Core.Cameras;
using Core.Cameras.Motion;
using Core.Cameras.Strategies;
using Core.Coroutines;
using Core.Input;
using Core.Utilities;
using Services.Configuration;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs;

namespace Client.Cameras;

/// <summary>The hub's step that puts the camera together. It looks at the dice board until a mode takes it over.</summary>
public sealed class CameraInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(CameraConsts.DEFAULT_CONFIGS);
        var settings = regs.Need<ILocalResourcesService>().Load<CameraSettings>("Cameras/CameraSettings")!;
        var view = settings.CameraMasterTemplate.Make().Get<ICameraView>()!;
        var input = regs.Need<IInputService>();

        var facade = CreateFacade(view, settings.CameraZoomSettings);
        view.Init(facade);
        facade.CameraControlModel.Init(CreateStrategies(input, facade));
        input.CameraInputDataCollector.CameraGetter = () => facade.CameraInst;
        regs.Need<ICameraService>().ActiveCamera = facade;
        facade.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(DefaultMove, DefaultRotation, DefaultZoom));
        facade.Rotator.ResetToDefault();
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Camera(regs.Need<ICameraService>()));
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);

    CameraFacade CreateFacade(ICameraView view, CameraZoomSettings zoomSettings)
    {
        var lifecycle = regs.Need<IEngineLifecycle>();
        return new(
            view,
            new CameraMoverDefault(regs.Config<CameraMoveConfig>(CameraConfigKeyEnum.CameraMoveConfig), view, DefaultMove, lifecycle),
            new CameraRotator(regs.Config<CameraRotationConfig>(CameraConfigKeyEnum.CameraRotationConfig), view, DefaultRotation),
            new CameraZoomer(zoomSettings, regs.Config<CameraZoomConfig>(CameraConfigKeyEnum.CameraZoomConfig), view, DefaultZoom, lifecycle),
            new(),
            regs.Need<IEnabledService>(),
            regs.Need<ICoroutineService>(),
            regs.Config<CameraCommonConfig>(CameraConfigKeyEnum.CameraCommonConfig));
    }

    Dictionary<CameraControlTypeEnum, ICameraControlStrategy> CreateStrategies(IInputService input, ICameraFacade facade)
    {
        var moveConfig = regs.Config<CameraMoveConfig>(CameraConfigKeyEnum.CameraMoveConfig);
        return new()
        {
            [CameraControlTypeEnum.FreeRotateZoom] = new FreeRotateZoomCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.FreeMoveZoom] = new FreeMoveZoomCameraControlStrategy(input, facade, moveConfig),
            [CameraControlTypeEnum.LocalMoveXYZoom] = new LocalMoveXYZoomCameraControlStrategy(input, facade, moveConfig),
            [CameraControlTypeEnum.Follow] = new FollowCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.DragX] = new DragXCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.ZoomDragXY] = new ZoomDragXYCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.ZoomOnly] = new ZoomOnlyCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.RotateX] = new RotateXCameraControlStrategy(input, facade),
            [CameraControlTypeEnum.Freeze] = new FreezeCameraControlStrategy(input, facade),
        };
    }

    CameraMoveParameters DefaultMove => new(regs.Config<MoveParametersConfig>(CameraConfigKeyEnum.DefaultCamMoveParams));
    CameraRotationParameters DefaultRotation => new(regs.Config<RotationParametersConfig>(CameraConfigKeyEnum.DefaultCamRotationParams));
    CameraZoomParameters DefaultZoom => new(regs.Config<ZoomParametersConfig>(CameraConfigKeyEnum.DefaultCamZoomParams));
}

public sealed class DebugPanelConfigurer_Camera(ICameraService cameraService) : DebugPanelConfigurer
{
    SceneObject? _followTarget;

    protected override string ROOT => "Camera/";

    protected override void AddPanelToConsole(IDebugConsole console) =>
        console.AddAction(ROOT, "CAMERA_CONTROL", () => $"CAMERA_CONTROL_{cameraService.ActiveCamera?.CameraControlType}", SwitchToNext);

    void SwitchToNext()
    {
        if (cameraService.ActiveCamera is not { } camera) return;
        var next = EnumUtils.GetNext(camera.CameraControlType);
        camera.ChangeControlType(next, next switch
        {
            CameraControlTypeEnum.FreeMoveZoom or CameraControlTypeEnum.Freeze or CameraControlTypeEnum.FreeRotateZoom
                or CameraControlTypeEnum.LocalMoveXYZoom => new CameraStrategyParams(),
            CameraControlTypeEnum.Follow => FollowNewTarget(),
            _ => null,
        });
    }

    /// <summary>Follows a new object at the world's origin, which can be moved for a test.</summary>
    FollowCameraControlStrategy.Params FollowNewTarget()
    {
        _followTarget?.Destroy();
        var target = _followTarget = new("followTarget");
        return new(() => target.Transform.Position);
    }
}
