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
    readonly bool[] _clicked = new bool[Buttons.Length];
    readonly QuickClicks? _quickClicks = QuickClicks.TryOpen();

    /// <summary>
    /// Presses that the library hasn't reported. They wait for its next poll, and for their release: it may still report them, and only after the poll
    /// is the pointer's place known.
    /// </summary>
    readonly bool[] _unseen = new bool[Buttons.Length];
    int _unseenNotches;
    readonly List<char> _typed = [];
    readonly List<Key> _pressed = [];
    float _wheel;

    internal DesktopDevices(DesktopWindow window) => _window = window;

    /// <summary>Whether the player has done something since the last frame, so that the next one should come soon.</summary>
    internal bool HasNews =>
        Raylib.GetMouseDelta() != Vector2.Zero || _wheel != 0 || _typed.Count + _pressed.Count > 0 || _clicked.AsSpan().Contains(true);

    public void Sample(DeviceState state)
    {
        Collect();
        state.Pointer = _window.Pointer;
        for (int i = 0; i < Buttons.Length; i++) state.Buttons[i] = Raylib.IsMouseButtonDown(Buttons[i]);
        _clicked.CopyTo(state.Clicked, 0);
        state.Wheel = _wheel;
        state.Control = Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl)
            || Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper);
        state.Typed.AddRange(_typed);
        state.Pressed.AddRange(_pressed);
        Array.Clear(_clicked);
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

    public void Dispose() => _quickClicks?.Dispose();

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
        bool isOurs = Raylib.IsCursorOnScreen();
        int notches = _unseenNotches;
        for (int i = 0; i < Buttons.Length; i++)
        {
            // A window manager may look at a press first, and pass it on some polls later: it must not count twice.
            bool isOver = _quickClicks?.IsDown(i) != true;
            _clicked[i] |= Raylib.IsMouseButtonPressed(Buttons[i]) || (_unseen[i] && isOurs && isOver);
            _unseen[i] &= isOurs && !isOver;
        }

        _unseenNotches = _quickClicks?.Read(_unseen) ?? 0;
        for (int i = 0; i < Buttons.Length; i++) _unseen[i] &= !Raylib.IsMouseButtonPressed(Buttons[i]) && !Raylib.IsMouseButtonDown(Buttons[i]);
        // The library's own count is used only where the quick clicks have seen no notches.
        if (isOurs) _wheel += notches != 0 || _unseenNotches != 0 ? notches : Raylib.GetMouseWheelMove();
    }
}

sealed class DesktopClipboard : IClipboard
{
    public string Text
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }
}
