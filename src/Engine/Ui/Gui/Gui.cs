using System.Numerics;

namespace Engine;

/// <summary>
/// Controls for developers. Each call draws one and returns what the player does to it: <c>if (Gui.Button("Win")) Win();</c>. Only to be called by
/// <see cref="GuiSurface.OnGui"/>. Places are pixels from the top left, y down; a control without one goes below, or beside, the one before it.
/// </summary>
public static class Gui
{
    const float Inset = 6, Bar = 12, WheelStep = 30;

    static GuiSurface? _surface;

    static Gui() => TestReset.Register(() => _surface = null);

    internal static GuiSurface? Surface { set => _surface = value; }

    public static GuiSkin Skin => Now.Skin;
    public static Vector2 Pointer => Now.Pointer;

    /// <summary>The pointer went down in this frame, and no control has taken that so far.</summary>
    public static bool IsPressFree => Now.IsPressFree;

    static GuiSurface Now => _surface ?? throw new InvalidOperationException("Controls can only be shown by OnGui.");
    static GuiSheet Sheet => Now.Sheet;

    // ---- controls with a place -------------------------------------------------------------

    public static void Label(Rect place, string text) => Write(place, text, Skin.Label);

    public static bool Button(Rect place, string text, GuiStyle? style = null)
    {
        var touch = Now.Touch(place);
        style ??= Skin.Button;
        Sheet.Plate(place, touch.IsOver ? style.HoveredPlate ?? style.Plate : style.Plate, Tint(touch));
        Write(place, text, style);
        return touch.IsClicked;
    }

    /// <summary>A window, which the content may let the player move by <see cref="DragWindow"/>.</summary>
    /// <param name="id">Tells it from other windows.</param>
    /// <returns>Its place from now on.</returns>
    public static Rect Window(int id, Rect place, Action content, string title = "", GuiStyle? style = null) => Now.Window(id, place, () =>
    {
        style ??= Skin.Window;
        var whole = new Rect(Vector2.Zero, place.Size);
        Sheet.Plate(whole, style.Plate, Color.White);
        float top = title.Length > 0 ? LineHeight(style) * 1.2f : 0;
        if (title.Length > 0) Write(whole with { Height = top }, title, style);
        Sheet.Line = new(new(Inset, top + Inset, place.Width - 2 * Inset, place.Height - top - 2 * Inset), isRow: false);
        content();
    });

    /// <summary>The whole window can be dragged, but for the controls that were shown before.</summary>
    public static void DragWindow() => Now.DragWindow();

    // ---- controls in a line ----------------------------------------------------------------

    public static void Label(string text)
    {
        var words = new TextLayout(text, LineHeight(Skin.Label), Sheet.Line.Left.Width);
        Sheet.Write(Sheet.Line.Take(words.Size), words, Skin.Label);
    }

    public static bool Button(string text) => Button(Take(text, Skin.Button), text);

    public static void Box(string text)
    {
        var place = Take(text, Skin.Box);
        Sheet.Plate(place, Skin.Box.Plate, Color.White);
        Write(place, text, Skin.Box);
    }

    /// <returns>Whether it is on from now on.</returns>
    public static bool Toggle(bool isOn, string text)
    {
        var place = Take(text, Skin.Label);
        var touch = Now.Touch(place);
        if (touch.IsClicked) isOn = !isOn;
        var (box, inner) = (new Rect(place.X, place.Y, place.Height, place.Height), place.Height / 4);
        Sheet.Plate(box, Skin.Field.Plate, Tint(touch));
        if (isOn) Sheet.Plate(new(box.X + inner, box.Y + inner, box.Width - 2 * inner, box.Height - 2 * inner), Skin.Handle.Plate, Color.White);
        Write(place with { X = box.MaxX + Inset, Width = MathF.Max(1, place.Width - box.Width - Inset) }, text, Skin.Label);
        return isOn;
    }

    /// <returns>The text from now on.</returns>
    public static string TextField(string text) => Field(text, 1, isMultiline: false);

    public static string TextArea(string text, int lines = 3) => Field(text, lines, isMultiline: true);

    public static float HorizontalSlider(float value, float min, float max) =>
        Slider(Sheet.Line.Take(new(MathF.Max(60, Sheet.Line.Left.Width), Bar)), value, min, max, 0.1f, isUpright: false);

    public static float VerticalSlider(float value, float min, float max, float height = 60) =>
        Slider(Sheet.Line.Take(new(Bar, height)) with { Width = Bar }, value, min, max, 0.25f, isUpright: true);

    // ---- lines in lines --------------------------------------------------------------------

    public static void Row(Action content) => Nest(content, isRow: true);
    public static void Column(Action content) => Nest(content, isRow: false);

    /// <summary>Shows a part of this height of content that may be larger, with scroll bars below it and on the right.</summary>
    /// <returns>How far it is scrolled from now on, in pixels.</returns>
    public static Vector2 ScrollView(Vector2 scrolled, float height, Action content)
    {
        var (sheet, place) = (Sheet, Sheet.Line.Take(new(200, height)));
        var (line, clip, before) = (sheet.Line, sheet.Clip, sheet.Scrolled);
        var view = new Rect(place.X, place.Y, MathF.Max(1, place.Width - Bar), MathF.Max(1, place.Height - Bar));
        var seen = sheet.ToScreen(view);
        var inner = new GuiLine(view with { Height = float.MaxValue }, isRow: false);
        bool isOver = seen.Contains(Pointer) && clip?.Contains(Pointer) != false;
        (sheet.Line, sheet.Clip, sheet.Scrolled) = (inner, clip?.Cut(seen) ?? seen, before + scrolled);
        try { content(); }
        finally { (sheet.Line, sheet.Clip, sheet.Scrolled) = (line, clip, before); }

        var room = Vector2.Max(inner.Taken - view.Size, Vector2.Zero);
        if (isOver && Now.Under == sheet) scrolled.Y -= EngineHost.Current.Input.Wheel * WheelStep;
        scrolled = Vector2.Clamp(scrolled, Vector2.Zero, room);
        var share = view.Size / Vector2.Max(inner.Taken, view.Size);
        return new(
            Slider(new(view.X, view.MaxY, view.Width, Bar), scrolled.X, 0, room.X, share.X, isUpright: false),
            Slider(new(view.MaxX, view.Y, Bar, view.Height), scrolled.Y, 0, room.Y, share.Y, isUpright: true));
    }

    // ---- how they are made -----------------------------------------------------------------

    /// <summary>Converts between pixels counted from the top and from the bottom.</summary>
    internal static Vector2 Flip(Vector2 pixel) => pixel with { Y = Screen.Height - pixel.Y };

    internal static Rect Flip(Rect place) => place with { Y = Screen.Height - place.MaxY };

    static void Nest(Action content, bool isRow)
    {
        var (sheet, outer) = (Sheet, Sheet.Line);
        var line = sheet.Line = new(outer.Left, isRow);
        try { content(); }
        finally { sheet.Line = outer; }
        outer.Skip(line.Taken);
    }

    static Rect Take(string text, GuiStyle style)
    {
        float height = LineHeight(style);
        return Sheet.Line.Take(new(new TextLayout(text, height).Size.X + 4 * Inset, height * 1.2f));
    }

    static string Field(string text, int lines, bool isMultiline)
    {
        float line = LineHeight(Skin.Field);
        var place = Sheet.Line.Take(new(150, line * lines + Inset));
        var touch = Now.Touch(place);
        text = Now.Type(touch, text, isMultiline, out string shown);
        Sheet.Plate(place, Skin.Field.Plate, Color.White);
        var words = new TextLayout(shown, line, isMultiline ? place.Width - 2 * Inset : float.PositiveInfinity, isPlain: true);
        var (clip, seen) = (Sheet.Clip, Sheet.ToScreen(place));
        Sheet.Clip = clip?.Cut(seen) ?? seen;
        Sheet.Write(new(place.X + Inset, place.Y + Inset / 2, place.Width - 2 * Inset, place.Height - Inset), words, Skin.Field, isAtTop: isMultiline);
        Sheet.Clip = clip;
        return text;
    }

    static float Slider(Rect place, float value, float min, float max, float handleShare, bool isUpright)
    {
        var touch = Now.Touch(place);
        float length = isUpright ? place.Height : place.Width, handle = MathF.Min(length, MathF.Max(Bar, length * handleShare));
        if (touch.IsHeld && length > handle)
        {
            var at = Pointer - Sheet.ToScreen(place).Min;
            value = min + (max - min) * Math.Clamp(((isUpright ? at.Y : at.X) - handle / 2) / (length - handle), 0, 1);
        }
        float before = max > min ? (value - min) / (max - min) * (length - handle) : 0;
        Sheet.Plate(place, Skin.Track.Plate, Color.White);
        var knob = isUpright ? place with { Y = place.Y + before, Height = handle } : place with { X = place.X + before, Width = handle };
        Sheet.Plate(knob, Skin.Handle.Plate, Tint(touch));
        return value;
    }

    /// <summary>A text that is too wide for its place is made smaller.</summary>
    static void Write(Rect place, string text, GuiStyle style)
    {
        if (text.Length == 0) return;
        float size = LineHeight(style);
        var words = new TextLayout(text, size);
        if (words.Size.X > place.Width) words = new(text, size * MathF.Max(0.4f, place.Width / words.Size.X));
        Sheet.Write(place, words, style);
    }

    static float LineHeight(GuiStyle style) =>
        (style.FontSize > 0 ? style.FontSize : MathF.Max(11, MathF.Max(Screen.Width, Screen.Height) / 85f)) * Typeface.LineHeight;

    static Color Tint(GuiTouch touch) => touch.IsHeld ? new(0.8f, 0.8f, 0.8f) : Color.White;
}
