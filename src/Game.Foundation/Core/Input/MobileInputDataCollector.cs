using System.Numerics;

namespace Core.Input;

/// <summary>Reads the fingers on a touch screen. Only the first few are told apart, but the pointer is in the middle of all of them.</summary>
public sealed class MobileInputDataCollector : IInputDataCollector
{
    const int TOUCHES_MAX = 3;
    const float DoubleTapThreshold = 0.28f;

    readonly bool[] _down = new bool[TOUCHES_MAX], _hold = new bool[TOUCHES_MAX], _up = new bool[TOUCHES_MAX], _doubleTaps = new bool[TOUCHES_MAX];
    readonly double[] _lastTapTimes = new double[TOUCHES_MAX];
    Vector2? _pressStart, _previousPosition;

    public DeviceInputData CollectDeviceInput()
    {
        var touches = EngineHost.Current.Input.Touches;
        ReadPhases(touches);
        bool anyDown = _down.Contains(true), anyHold = _hold.Contains(true), anyUp = _up.Contains(true);
        var position = MiddleOf(touches);

        // When a finger comes or goes, the middle jumps. This must not count as a movement.
        if (anyDown || anyUp) _previousPosition = null;
        var delta = position - (_previousPosition ?? position);
        _previousPosition = anyDown || anyUp || touches.Count == 0 ? null : position;

        if (touches.Count == 0) _pressStart = null;
        else if (_down[0]) _pressStart = touches[0].Position;
        return new()
        {
            PointerPositionScreen = position,
            ButtonsDown = _down,
            ButtonsHold = _hold,
            ButtonsUp = _up,
            DoubleTaps = _doubleTaps,
            PointerDeltaScreen = delta,
            ZoomScroll = PinchOf(touches),
            AnyButtonDown = anyDown,
            AnyButtonHold = anyHold,
            AnyButtonUp = anyUp,
            TouchesCount = touches.Count,
            PointerTouchDownPositionScreen = _pressStart is { } start ? new(start, 0) : null,
            PointerCurrentToTouchDownScreen = new(position - (_pressStart ?? position), 0),
        };
    }

    void ReadPhases(IReadOnlyList<Touch> touches)
    {
        double now = EngineTime.RealNow;
        for (int i = 0; i < TOUCHES_MAX; i++)
        {
            TouchPhase? phase = i < touches.Count ? touches[i].Phase : null;
            _down[i] = phase is TouchPhase.Began;
            _hold[i] = phase is TouchPhase.Moved or TouchPhase.Stationary;
            _up[i] = phase is TouchPhase.Ended or TouchPhase.Cancelled;
            _doubleTaps[i] = _down[i] && now - _lastTapTimes[i] < DoubleTapThreshold;
            if (_down[i]) _lastTapTimes[i] = now;
        }
    }

    static Vector2 MiddleOf(IReadOnlyList<Touch> touches)
    {
        var sum = Vector2.Zero;
        for (int i = 0; i < touches.Count; i++) sum += touches[i].Position;
        return sum / Math.Max(1, touches.Count);
    }

    /// <summary>By how many pixels the first two fingers moved apart.</summary>
    static float PinchOf(IReadOnlyList<Touch> touches) => touches.Count < 2
        ? 0
        : Vector2.Distance(touches[0].Position, touches[1].Position)
            - Vector2.Distance(touches[0].Position - touches[0].Delta, touches[1].Position - touches[1].Delta);
}
