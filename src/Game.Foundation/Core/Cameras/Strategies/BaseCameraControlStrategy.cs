using Core.Cameras.Motion;
using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>Gets the player's input in every frame, and acts on it while it is entered and the camera can be controlled.</summary>
public abstract class BaseCameraControlStrategy : ICameraControlStrategy
{
    readonly IInputService _inputService;

    protected BaseCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    {
        (_inputService, Facade) = (inputService, facade);
        inputService.InputTick += OnInputTick;
    }

    public bool IsOn { get; private set; }

    protected ICameraFacade Facade { get; }

    /// <summary>What it was last entered with.</summary>
    protected CameraStrategyParams? Args { get; private set; }

    protected bool IsControllable => Args is not null && IsOn && Facade is { IsOn: true, IsControlable: true };
    protected bool IsMoveControllable => IsControllable && Facade.IsMoveControlable;
    protected bool IsRotationControllable => IsControllable && Facade.IsRotationControlable;
    protected bool IsZoomControllable => IsControllable && Facade.IsZoomControlable;

    public void Enter(CameraStrategyParams? args)
    {
        Args = args;
        IsOn = true;
        Facade.SetMoveParameters(args?.CameraMoveParameters);
        Facade.SetRotationParameters(args?.CameraRotationParameters);
        Facade.SetZoomParameters(args?.CameraZoomParameters);
        OnEnter(args);
    }

    public void Exit()
    {
        IsOn = false;
        OnExit();
    }

    public void Dispose()
    {
        _inputService.InputTick -= OnInputTick;
        GC.SuppressFinalize(this);
    }

    protected virtual void OnEnter(CameraStrategyParams? args) { }
    protected virtual void OnExit() { }

    /// <summary>Called only while the camera is <see cref="IsControllable"/>.</summary>
    protected abstract void Tick(InputData input);

    protected void Zoom(InputData input)
    {
        if (input.ZoomDelta != 0 && IsZoomControllable) Facade.ChangeZoom(input.ZoomDelta);
    }

    protected void Rotate(InputData input)
    {
        float movement = input.PointerDeltaScreenCoords.X;
        if (IsDragged(input) && movement != 0 && IsRotationControllable) Facade.RotateCamera((movement * CameraConsts.DragStep, 0));
    }

    /// <summary>The frame in which a touch begins moves nothing.</summary>
    protected static bool IsDragged(InputData input) => input is { AnyButtonHold: true, AnyButtonDown: false };

    void OnInputTick(InputData input)
    {
        if (IsControllable) Tick(input);
    }
}

/// <summary>Dragging moves the camera to the left and right.</summary>
public sealed class DragXCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElement && IsDragged(input) && IsMoveControllable) Facade.MoveCamera(new(input.PointerDeltaScreenCoords.X, 0, 0));
    }
}

/// <summary>Dragging turns the camera to the left and right.</summary>
public sealed class RotateXCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElement) Rotate(input);
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}

/// <summary>The camera stays in its place.</summary>
public sealed class ZoomOnlyCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElement) Zoom(input);
    }
}

/// <summary>Dragging moves the camera along x and y.</summary>
public sealed class ZoomDragXYCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (input.IsHoverOverUIElement) return;
        Zoom(input);
        if (IsDragged(input) && IsMoveControllable) Facade.MoveCamera(new(input.PointerDeltaScreenCoords, 0));
    }
}

/// <summary>Dragging turns the camera to the left and right, even over the interface.</summary>
public sealed class FreeRotateZoomCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        Zoom(input);
        Rotate(input);
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}

/// <summary>The camera takes the parameters and stands still.</summary>
public sealed class FreezeCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}
