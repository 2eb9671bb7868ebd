using System.Numerics;

namespace Core.Input;

public interface IInputDataCollector
{
    /// <summary>To be called exactly once a frame.</summary>
    DeviceInputData CollectDeviceInput();
}

/// <summary>Reads the mouse.</summary>
public sealed class StandaloneInputDataCollector(StandaloneInputDataSettings settings) : IInputDataCollector
{
    /// <summary>Pixels that the mouse may move in the frame of the second press.</summary>
    const float DoubleClickMovement = 2;

    // Nobody writes into a frame's arrays, so all frames can share them.
    static readonly bool[] Yes = [true], No = [false];

    DeviceInputData _last = new();
    Vector2? _pressStart, _previousPosition;
    double _lastPressTime;

    public DeviceInputData CollectDeviceInput()
    {
        var input = EngineHost.Current.Input;
        int button = settings.InputButtonLeft;
        bool isDown = input.WasPressed(button), isHeld = input.IsDown(button), isUp = input.WasReleased(button);
        var position = input.Pointer;
        var delta = position - (_previousPosition ?? position);
        _previousPosition = position;
        if (isDown) _pressStart = position;
        if (isUp) _pressStart = null;

        bool isQuiet = !isDown && !isHeld && !isUp && input.Wheel == 0 && delta == Vector2.Zero;
        if (isQuiet && IsQuiet(_last) && _last.PointerPositionScreen == position) return _last;
        return _last = new()
        {
            PointerPositionScreen = position,
            ButtonsDown = isDown ? Yes : No,
            ButtonsHold = isHeld ? Yes : No,
            ButtonsUp = isUp ? Yes : No,
            DoubleTaps = isDown && IsDoubleClick(delta) ? Yes : No,
            PointerDeltaScreen = delta,
            ZoomScroll = input.Wheel * settings.ZoomPerNotch,
            AnyButtonDown = isDown,
            AnyButtonHold = isHeld,
            AnyButtonUp = isUp,
            TouchesCount = isDown || isHeld ? 1 : 0,
            PointerTouchDownPositionScreen = _pressStart is { } start ? new(start, 0) : null,
            PointerCurrentToTouchDownScreen = new(position - (_pressStart ?? position), 0),
        };
    }

    bool IsDoubleClick(Vector2 delta)
    {
        double now = EngineTime.RealNow, sinceLast = now - _lastPressTime;
        _lastPressTime = now;
        return sinceLast < settings.DoubleClickThreshold && delta.LengthSquared() < DoubleClickMovement * DoubleClickMovement;
    }

    static bool IsQuiet(DeviceInputData data) =>
        data is { AnyButtonDown: false, AnyButtonHold: false, AnyButtonUp: false, ZoomScroll: 0 } && data.PointerDeltaScreen == Vector2.Zero;
}
