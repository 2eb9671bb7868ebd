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

    /// <summary>What the buttons did, in order. The devices add to it, and each frame takes one change out.</summary>
    public readonly Queue<ButtonChange> Buttons = [];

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

/// <summary>A button of the mouse has gone down or up.</summary>
/// <param name="Button">0 is the left one, 1 the right one, 2 the middle one.</param>
/// <param name="Pointer">Where it was then, in pixels of the window, from its bottom left.</param>
public readonly record struct ButtonChange(int Button, bool IsDown, Vector2 Pointer);

public enum Key { Backspace, Delete, Left, Right, Up, Down, Home, End, Enter, Escape, Tab, A, C, V, X, F9 }
