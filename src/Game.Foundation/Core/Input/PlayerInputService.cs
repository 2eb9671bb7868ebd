using System.Numerics;
using Core.UI;
using Services.Database.LocalResources;

namespace Core.Input;

/// <summary>The one source of the player's input for the game world.</summary>
public interface IInputService : IService
{
    /// <summary>Set by the gameplay hub, but without effect: input goes on in any case.</summary>
    bool IsEnabled { get; set; }

    ICameraInputDataCollector CameraInputDataCollector { get; }

    /// <summary>Each frame.</summary>
    event Action<InputData>? InputTick;

    /// <summary>The last frame's.</summary>
    InputData GetInputData();
}

public sealed class PlayerInputService : Service, IInputService
{
    readonly InputSettings _settings;
    readonly IInputDataCollector _inputDataCollector;
    readonly IEnabledService? _enabled;
    // Not a plain event: if a feature's handler throws, the camera must still get its input.
    readonly EngineEvent<InputData> _inputTick = new();
    InputState _inputState;
    InputData _inputData;
    double _timeClickBegin;
    bool _isHoverUIOnDown;

    public PlayerInputService(
        IEngineLifecycle lifecycle,
        InputSettings settings,
        IInputDataCollector inputDataCollector,
        ICameraInputDataCollector cameraInputDataCollector,
        IEnabledService? enabled,
        ILogsService logsService,
        ServiceInitParams? args)
        : base(args, logsService)
    {
        (_settings, _inputDataCollector, CameraInputDataCollector, _enabled) = (settings, inputDataCollector, cameraInputDataCollector, enabled);
        lifecycle.FrameTick += OnFrame;
    }

    public event Action<InputData>? InputTick { add => _inputTick.AddListener(value!); remove => _inputTick.RemoveListener(value!); }

    public bool IsEnabled { get; set; } = true;
    public ICameraInputDataCollector CameraInputDataCollector { get; }

    public InputData GetInputData() => _inputData;
    public void SetInputState(InputState state) => _inputState = state;
    public bool IsDoubleEvent(float value) => value < _settings.DoubleClickTreshold;

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    void OnFrame(float delta)
    {
        if (_enabled is { IsActive: false } || _inputState == InputState.Disabled) return;
        _inputData = Collect();
        _inputTick.Invoke(_inputData);
        // Reset only after the event: at the end of a press, the handlers still need to know where it began.
        if (_inputData is { AnyButtonDown: false, AnyButtonHold: false }) _isHoverUIOnDown = false;
    }

    InputData Collect()
    {
        var device = _inputDataCollector.CollectDeviceInput();
        bool isHoverUI = UIUtils.IsHoverUI(device.PointerPositionScreen, out var hoveredObjectUI);
        double now = EngineTime.RealNow;
        if (device.AnyButtonDown) (_timeClickBegin, _isHoverUIOnDown) = (now, isHoverUI || UiPointer.IsTooSoon);
        bool isPressed = device.ButtonsHold is [true, ..] || device.ButtonsUp is [true, ..];
        float holdTime = isPressed ? (float)(now - _timeClickBegin) : 0;
        var world = CameraInputDataCollector.GetCameraInput(device, holdTime);
        return new()
        {
            KeysPressedDown = [],
            KeysHold = [],
            ButtonsUp = device.ButtonsUp,
            ButtonsDown = device.ButtonsDown,
            ButtonsHold = device.ButtonsHold,
            DoubleTaps = device.DoubleTaps,
            AnyButtonDown = device.AnyButtonDown,
            AnyButtonUp = device.AnyButtonUp,
            AnyButtonHold = device.AnyButtonHold,
            HoldDuration = holdTime,
            WasShortWhenSeen = EngineHost.Current.Input.IsLate && !_inputData.IsClickThresholdExpired,
            IsHoverOverUIElementOnButtonDown = _isHoverUIOnDown,
            IsHoverOverUIElement = isHoverUI,
            DeltaCoordsWorld = world.DeltaWorldCoords,
            PointerDeltaScreenCoords = device.PointerDeltaScreen,
            RaycastResult = world.RaycastResult,
            RaycastResultCount = world.RaycastResultCount,
            LookPointRay = world.LookPointRay,
            DeviceInputData = device,
            PointerScreenCoords = new(device.PointerPositionScreen, 0),
            PointerWorldCoords = world.PointerPositionWorld ?? Vector3.Zero,
            PointerCurrentToTouchDownScreen = device.PointerCurrentToTouchDownScreen,
            PointerCurrentToTouchDownWorld = world.CurrentToTouchDownWorld,
            ZoomDelta = device.ZoomScroll,
            HoveredObjectUI = hoveredObjectUI,
            CameraBasedInput = world,
        };
    }
}

public enum InputState
{
    Active = 0,
    Disabled = 10,

    /// <summary>The same as <see cref="Active"/>.</summary>
    InterfaceOnly = 20,
}

/// <summary>Built-in resource "Input/InputSettings".</summary>
public sealed record InputSettings
{
    public float RaycastDistance { get; init; } = 4000;

    // These have no effect.
    public float DoubleClickTreshold { get; init; } = 0.9f;
    public float SimpleClickMinDistance { get; init; } = 0.0000052f;
    public float SimpleClickMinInterval { get; init; } = 0.36f;
}

/// <summary>Built-in resource "Input/StandaloneInputDataSettings".</summary>
public sealed record StandaloneInputDataSettings
{
    /// <summary>The mouse button that acts as the pointer.</summary>
    public int InputButtonLeft { get; init; }

    // These have no effect.
    public int InputButtonRight { get; init; } = 1;
    public float RaycastDistance { get; init; } = 4000;
    public string InputAxisX { get; init; } = "Mouse X";
    public string InputAxisY { get; init; } = "Mouse Y";
    public string InputScroll { get; init; } = "Mouse ScrollWheel";

    /// <summary>Seconds between the presses of a double click.</summary>
    public float DoubleClickThreshold { get; init; } = 0.28f;

    /// <summary>How far one notch of the mouse wheel zooms. At 0.15, about fifteen notches cover the zoom range of the dice board.</summary>
    public float ZoomPerNotch { get; init; } = 0.15f;
}

public sealed class InputInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var resources = regs.Need<ILocalResourcesService>();
        var settings = resources.Load<InputSettings>("Input/InputSettings") ?? new();
        IInputDataCollector device = EngineHost.Current.Input.HasTouchscreen
            ? new MobileInputDataCollector()
            : new StandaloneInputDataCollector(resources.Load<StandaloneInputDataSettings>("Input/StandaloneInputDataSettings") ?? new());
        regs.Bind<IInputService>(new PlayerInputService(
            regs.Need<IEngineLifecycle>(), settings, device, new CameraInputDataCollector(settings.RaycastDistance),
            regs.Resolve<IEnabledService>(), LogsService, serviceInitParams));
    }
}
