using System.Numerics;
using Core.UI;

namespace Core.Input;

public sealed class PlayerInputService : Service, IInputService
{
    readonly InputSettings _settings;
    readonly IInputDataCollector _inputDataCollector;
    readonly IEnabledService? _enabled;
    // Not a plain event: a feature that fails must not take the camera along.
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
        // Only now: whoever looks at a release wants to know where the press began.
        if (_inputData is { AnyButtonDown: false, AnyButtonHold: false }) _isHoverUIOnDown = false;
    }

    InputData Collect()
    {
        var device = _inputDataCollector.CollectDeviceInput();
        bool isHoverUI = UIUtils.IsHoverUI(device.PointerPositionScreen, out var hoveredObjectUI);
        double now = EngineTime.RealNow;
        if (device.AnyButtonDown) (_timeClickBegin, _isHoverUIOnDown) = (now, isHoverUI);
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
