using System.Numerics;

namespace Engine;

public interface IDevices
{
    /// <summary>The device is played with fingers, not with a mouse.</summary>
    bool HasTouchscreen => false;

    /// <summary>Fills in what mouse and keyboard do at this moment. Called once a frame.</summary>
    void Sample(DeviceState state);
}

/// <summary>One frame's reading of the devices.</summary>
public sealed class DeviceState
{
    /// <summary>In pixels of the window, from its bottom left.</summary>
    public Vector2 Pointer;

    /// <summary>Left, right, middle.</summary>
    public readonly bool[] Buttons = new bool[3];

    /// <summary>Those that have gone down since the last frame, even if they are up again.</summary>
    public readonly bool[] Clicked = new bool[3];

    /// <summary>Notches since the last frame, away from the user positive.</summary>
    public float Wheel;

    /// <summary>Fingers on the glass, in pixels of the window, from its bottom left.</summary>
    public readonly List<Touch> Touches = [];

    /// <summary>Characters typed since the last frame.</summary>
    public readonly List<char> Typed = [];

    /// <summary>Keys that went down, or repeat, since the last frame.</summary>
    public readonly List<Key> Pressed = [];

    public bool Control;
}

public enum Key { Backspace, Delete, Left, Right, Up, Down, Home, End, Enter, Escape, Tab, A, C, V, X, F9 }
