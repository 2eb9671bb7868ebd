using System.Numerics;

namespace Engine;

/// <summary>Draws its controls anew each frame by <see cref="Gui"/>. It covers the screen, but only controls and windows catch the pointer.</summary>
public abstract class GuiSurface : Graphic
{
    readonly GuiSheet _ground = new(null);
    readonly List<GuiSheet> _windows = [];
    readonly List<Rect> _solid = [], _lastSolid = [];
    Vector2 _moved;
    bool _isPressed, _isReleased;

    // Controls have no names: each is known by its number on its sheet.
    (GuiSheet Sheet, int Number)? _held, _typedInto;
    Typing _typing;

    protected GuiSurface() => IsPointerTarget = true;

    public GuiSkin Skin { get; set; } = new();

    /// <summary>From the top left, y down.</summary>
    internal Vector2 Pointer { get; private set; }

    /// <summary>A press that no control has taken.</summary>
    internal bool IsPressFree { get; private set; }

    /// <summary>The sheet under the pointer; null while the pointer is elsewhere.</summary>
    internal GuiSheet? Under { get; private set; }

    /// <summary>What is being drawn on.</summary>
    internal GuiSheet Sheet { get; private set; } = null!;

    /// <summary>Everything is to be drawn by calls to <see cref="Gui"/> in here.</summary>
    protected abstract void OnGui();

    protected override void OnUpdate(float delta)
    {
        Begin();
        try
        {
            Gui.Surface = this;
            OnGui();
        }
        finally
        {
            Gui.Surface = null;
            End();
        }
    }

    void Begin()
    {
        var input = EngineHost.Current.Input;
        (var last, Pointer) = (Pointer, Gui.Flip(input.Pointer));
        _moved = Pointer - last;
        bool isMine = UiPointer.Hovered == SceneObject;
        Under = isMine ? _windows.FindLast(window => window.Place.Contains(Pointer)) ?? _ground : null;
        (IsPressFree, _isPressed, _isReleased) = (input.WasPressed(), input.WasPressed() && isMine, !input.IsDown());
        if (input.WasPressed()) _typedInto = null;
        if (_isPressed && _windows.Remove(Under!)) _windows.Add(Under!);
        foreach (var window in _windows) window.Begin(window.Place);
        _ground.Begin(new(Vector2.Zero, Screen.Size));
        Sheet = _ground;
    }

    void End()
    {
        _windows.RemoveAll(static window => !window.IsShown);
        if (_isReleased) _held = null;
        _lastSolid.Clear();
        _lastSolid.AddRange(_solid);
        _solid.Clear();
    }

    /// <summary>Draws a window's content, and returns the window's place after the pointer has moved it.</summary>
    internal Rect Window(int id, Rect place, Action content)
    {
        var (outer, window) = (Sheet, _windows.Find(window => window.Id == id));
        if (window is null)
        {
            window = new(id);
            _windows.Add(window);
        }
        window.Begin(place);
        window.IsShown = true;
        Sheet = window;
        try { content(); }
        finally { Sheet = outer; }
        return window.Place;
    }

    /// <summary>Moves the window by a press that none of its controls has taken.</summary>
    internal void DragWindow()
    {
        var key = (Sheet, -1);
        if (_isPressed && IsPressFree && Under == Sheet) Hold(key);
        if (_held != key || Sheet.Id is null) return;
        Sheet.Place = new(Sheet.Place.Min + _moved, Sheet.Place.Size);
    }

    /// <summary>What the pointer does to a control.</summary>
    internal GuiTouch Touch(Rect place)
    {
        var key = (Sheet, Sheet.Count++);
        var seen = Sheet.ToScreen(place);
        if (Sheet == _ground) _solid.Add(seen);
        bool isOver = Under == Sheet && seen.Contains(Pointer) && Sheet.Clip?.Contains(Pointer) != false && (_held is null || _held == key);
        if (isOver && _isPressed && IsPressFree) Hold(key);
        bool isHeld = _held == key;
        return new(key, isOver, isHeld, isHeld && isOver && _isReleased);
    }

    void Hold((GuiSheet, int) key)
    {
        _held = key;
        IsPressFree = false;
    }

    /// <summary>Gives a field the keyboard once it is pressed.</summary>
    /// <param name="shown">The text with a mark for the next letter.</param>
    internal string Type(GuiTouch touch, string text, bool isMultiline, out string shown)
    {
        if (touch.IsHeld && _typedInto != touch.Key) (_typedInto, _typing) = (touch.Key, new(text, text.Length));
        shown = text;
        if (_typedInto != touch.Key) return text;
        // The caller may have changed the text since the last frame.
        if (_typing.Text != text) _typing = new(text, text.Length);
        if (!_typing.Take(EngineHost.Current.Input, isMultiline, int.MaxValue)) _typedInto = null;
        shown = _typedInto is null ? _typing.Text : _typing.Text.Insert(_typing.Caret, "|");
        return _typing.Text;
    }

    protected internal override bool Hits(Vector2 point)
    {
        var world = Transform.ToWorldPoint(new(point, 0));
        var pixel = Gui.Flip(new Vector2(world.X, world.Y));
        return _windows.Exists(window => window.Place.Contains(pixel)) || _lastSolid.Exists(place => place.Contains(pixel));
    }

    protected internal override void Paint(IUiPainter painter)
    {
        _ground.Paint(painter);
        foreach (var window in _windows) window.Paint(painter);
    }
}

readonly record struct GuiTouch((GuiSheet, int) Key, bool IsOver, bool IsHeld, bool IsClicked);
