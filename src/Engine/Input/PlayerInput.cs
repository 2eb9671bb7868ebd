using System.Numerics;

namespace Engine;

/// <summary>What the player's hands do in this frame. Places are pixels of the game's area, from its bottom left.</summary>
public sealed class PlayerInput
{
    /// <summary>Changes of the buttons that may wait for their frames: three clicks.</summary>
    const int MostWaiting = 6;

    /// <summary>Seconds. In a longer frame a hand gets far, and a press may be over.</summary>
    const double LongFrame = 0.04;

    /// <summary>Seconds. In so long a frame a player presses again because nothing happens. In a shorter one, or where all are long, he means it.</summary>
    const double Stall = 0.4;

    readonly IPlatform _platform;
    readonly DeviceState _state = new();
    readonly bool[] _down = new bool[3], _was = new bool[3];
    readonly List<Touch> _touches = [];
    double _lastFrame, _sampledAt = double.PositiveInfinity;
    int _blindChanges;
    bool _isHeldInside;

    internal PlayerInput(IPlatform platform) => _platform = platform;

    /// <summary>Somebody moves the pointer, presses, turns the wheel or types.</summary>
    internal bool IsUsed { get; private set; }

    /// <summary>This frame's press or release came in a stall, after another one whose effect the player hadn't seen yet.</summary>
    internal bool IsBlind { get; private set; }

    /// <summary>This frame's press or release came in a long frame: nobody knows when exactly.</summary>
    public bool IsLate { get; private set; }

    /// <summary>Clamped to the area while the left button is held after a press inside; free otherwise.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>Notches of the wheel in this frame, away from the player positive.</summary>
    public float Wheel => _state.Wheel;

    /// <summary>The device is played with fingers, not with a mouse.</summary>
    public bool HasTouchscreen => _platform.Devices.HasTouchscreen;

    /// <summary>Empty where there is no touch screen.</summary>
    public IReadOnlyList<Touch> Touches => _touches;

    public IReadOnlyList<char> Typed => _state.Typed;
    public IReadOnlyList<Key> PressedKeys => _state.Pressed;
    public bool IsControlDown => _state.Control;

    /// <summary>Down now, the frame of the press included.</summary>
    public bool IsDown(int button = 0) => _down[button];

    /// <summary>Went down in this frame: inside the area, or beside it on something that fills the window.</summary>
    public bool WasPressed(int button = 0) => _down[button] && !_was[button];

    public bool WasReleased(int button = 0) => !_down[button] && _was[button];

    /// <summary>Releases every button, so that nothing stays held or dragged. A button that is still down counts again from its next press.</summary>
    internal void Cancel() => Array.Clear(_down);

    internal void Sample()
    {
        _state.Typed.Clear();
        _state.Pressed.Clear();
        _state.Touches.Clear();
        var from = _state.Pointer;
        bool hasWaited = _state.Buttons.Count > 0;
        _platform.Devices.Sample(_state);
        bool isChanged = TryTake(out var change);
        if (isChanged) _state.Pointer = change.Pointer;
        JudgeMoment(hasWaited);
        IsUsed = isChanged || _state.Pointer != from || _state.Wheel != 0 || _down.AsSpan().Contains(true)
            || _state.Touches.Count + _state.Typed.Count + _state.Pressed.Count > 0;
        var area = Screen.InWindow;
        var pointer = _state.Pointer - area.Min;
        bool inside = area.Contains(_state.Pointer);
        _down.CopyTo(_was, 0);
        // A press that has begun lasts until its release, even if the pointer leaves the area.
        if (isChanged) _down[change.Button] = change.IsDown && IsFelt();
        _touches.Clear();
        foreach (var touch in _state.Touches) _touches.Add(touch with { Position = touch.Position - area.Min });
        if (WasPressed()) _isHeldInside = inside;
        Pointer = _isHeldInside && (_down[0] || _was[0]) ? Vector2.Clamp(pointer, Vector2.Zero, Vector2.Max(area.Size - Vector2.One, Vector2.Zero)) : pointer;

        // The world is also seen beside the area, but only what fills the window can be pressed there.
        bool IsFelt() => inside || EngineHost.Current.Ui.Hit(pointer) is not null;
    }

    /// <summary>Finds out what the player could see when this frame's change of a button was made.</summary>
    void JudgeMoment(bool hasWaited)
    {
        // Not the frames' own time: that counts a quarter of a second at most.
        double now = EngineTime.RealNow, frame = now - _sampledAt;
        // A change that had to wait came in the same frame as the one before it.
        IsLate = frame > LongFrame || (IsLate && hasWaited);
        IsBlind = _blindChanges > 0;
        if (IsBlind) _blindChanges--;
        // The machine may be stalling over the press or release of the frame before: the player hasn't seen yet what that one did either.
        if (frame > Stall && _lastFrame < Stall / 4) (IsBlind, _blindChanges) = (!_down.AsSpan().SequenceEqual(_was), _state.Buttons.Count);
        (_lastFrame, _sampledAt) = (frame, now);
    }

    /// <summary>Each frame takes one change of a button, with the pointer's place: several clicks may begin and end between two slow frames.</summary>
    bool TryTake(out ButtonChange change)
    {
        // Of clicks that come faster than the frames the oldest are left out: what they were meant for may have gone. But a press that was already seen
        // keeps its release, and a release without its press must not take this frame from the next click.
        while (_state.Buttons.TryPeek(out change) && !_down[change.Button] && (!change.IsDown || _state.Buttons.Count > MostWaiting))
        {
            _state.Buttons.Dequeue();
            if (_blindChanges > 0) _blindChanges--;
        }
        return _state.Buttons.TryDequeue(out change);
    }
}
