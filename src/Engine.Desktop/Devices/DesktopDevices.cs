using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

public sealed class DesktopDevices : IDevices, IDisposable
{
    static readonly (KeyboardKey From, Key To)[] Keys =
    [
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
        (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.A, Key.A), (KeyboardKey.C, Key.C), (KeyboardKey.V, Key.V), (KeyboardKey.X, Key.X), (KeyboardKey.F9, Key.F9),
    ];

    static readonly MouseButton[] Buttons = [MouseButton.Left, MouseButton.Right, MouseButton.Middle];

    readonly DesktopWindow _window;
    readonly MouseEvents? _events = MouseEvents.TryOpen();
    readonly List<ButtonChange> _buttons = [];
    readonly List<char> _typed = [];
    readonly List<Key> _pressed = [];
    float _wheel;

    internal DesktopDevices(DesktopWindow window) => _window = window;

    /// <summary>Whether the player has done something since the last frame, so that the next one should come soon.</summary>
    internal bool HasNews => Raylib.GetMouseDelta() != Vector2.Zero || _wheel != 0 || _buttons.Count + _typed.Count + _pressed.Count > 0;

    public void Sample(DeviceState state)
    {
        Collect();
        if (!_window.IsMinimised) state.Pointer = _window.PixelAt(Raylib.GetMousePosition());
        foreach (var change in _buttons) state.Buttons.Enqueue(change);
        state.Wheel = _wheel;
        // A shortcut types no letter. If one was typed, Ctrl only seems to be down: another program's shortcut has kept its release.
        state.Control = _typed.Count == 0 && (Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl)
            || Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper));
        state.Typed.AddRange(_typed);
        state.Pressed.AddRange(_pressed);
        _buttons.Clear();
        _typed.Clear();
        _pressed.Clear();
        _wheel = 0;
    }

    /// <summary>Polls the devices once more before the next frame. The library forgets what it saw before, so that is collected first.</summary>
    internal void Listen()
    {
        Collect();
        Raylib.PollInputEvents();
    }

    public void Dispose() => _events?.Dispose();

    /// <summary>To be called exactly once for each poll: otherwise some input is lost or counts twice.</summary>
    void Collect()
    {
        CollectMouse();
        for (int letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            if (letter <= char.MaxValue) _typed.Add((char)letter);
        for (int key = Raylib.GetKeyPressed(); key > 0; key = Raylib.GetKeyPressed())
            foreach (var (from, to) in Keys)
                if ((int)from == key) _pressed.Add(to);
        foreach (var (from, to) in Keys)
            if (Raylib.IsKeyPressedRepeat(from)) _pressed.Add(to);
    }

    void CollectMouse()
    {
        if (_events is null)
        {
            // Here a click that is over before the poll is lost.
            for (int i = 0; i < Buttons.Length; i++)
                if (Raylib.IsMouseButtonPressed(Buttons[i]) || Raylib.IsMouseButtonReleased(Buttons[i]))
                    _buttons.Add(new(i, Raylib.IsMouseButtonDown(Buttons[i]), _window.PixelAt(Raylib.GetMousePosition())));
            _wheel += Raylib.GetMouseWheelMove();
            return;
        }
        while (_events.TryTake(out var next))
            if (next.Notches == 0) _buttons.Add(new(next.Button, next.IsDown, _window.PixelAt(next.Place)));
            else _wheel += next.Notches;
    }
}

sealed class DesktopClipboard : IClipboard
{
    public string Text
    {
        // Null when there is nothing in it, or a picture.
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }
}
