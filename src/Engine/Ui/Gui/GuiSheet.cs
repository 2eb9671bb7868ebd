using System.Numerics;

namespace Engine;

/// <summary>What one window shows in this frame, or what lies below all windows. Its controls are placed from its upper left, y down.</summary>
sealed class GuiSheet(int? id)
{
    readonly List<(Rect Place, Rect? Clip, PlateStyle? Plate, Color Tint, TextLayout? Text, Vector2 TextAt, TextStyle Style)> _pieces = [];

    public int? Id => id;

    /// <summary>On the screen.</summary>
    public Rect Place { get; set; }

    /// <summary>False for a window that nobody has asked for in this frame.</summary>
    public bool IsShown { get; set; }

    /// <summary>How many controls it has so far.</summary>
    public int Count { get; set; }

    /// <summary>How far its content is scrolled here.</summary>
    public Vector2 Scrolled { get; set; }

    /// <summary>On the screen; null while nothing is cut off.</summary>
    public Rect? Clip { get; set; }

    public GuiLine Line { get; set; } = null!;

    public void Begin(Rect place)
    {
        (Place, IsShown, Count, Scrolled, Clip) = (place, false, 0, default, null);
        Line = new(new(Vector2.Zero, place.Size), isRow: false);
        _pieces.Clear();
    }

    public Rect ToScreen(Rect place) => new(place.Min + Place.Min - Scrolled, place.Size);

    public void Plate(Rect place, PlateStyle? plate, Color tint) => _pieces.Add((ToScreen(place), Clip, plate, tint, null, default, default));

    public void Write(Rect place, TextLayout text, GuiStyle style, bool isAtTop = false)
    {
        var seen = ToScreen(place);
        float room = seen.Width - text.Size.X, left = style.Align switch { TextAlign.Left => 0, TextAlign.Right => room, _ => room / 2 };
        float top = isAtTop ? 0 : (seen.Height - text.Size.Y) / 2 - (Typeface.CapitalMiddle - 0.5f) * text.TextSize;
        _pieces.Add((seen, Clip, null, style.TextColor, text, seen.Min + new Vector2(left, top), style.TextStyle));
    }

    public void Paint(IUiPainter painter)
    {
        foreach (var (place, clip, plate, tint, text, textAt, style) in _pieces)
        {
            painter.Place(Matrix3x2.Identity, 1, clip is { } cut ? Gui.Flip(cut) : Screen.Edge);
            if (plate is not null) painter.Plate(Gui.Flip(place), plate, tint);
            if (text is not null) painter.Text(text, Gui.Flip(textAt), tint, style);
        }
    }
}

/// <summary>Puts controls side by side, or one below the other.</summary>
sealed class GuiLine(Rect space, bool isRow)
{
    const float Gap = 4;

    Vector2 _next = space.Min, _end = space.Min;

    /// <summary>What is left for the next control.</summary>
    public Rect Left => new(_next, Vector2.Max(space.Max - _next, Vector2.Zero));

    /// <summary>What its controls have taken.</summary>
    public Vector2 Taken => _end - space.Min;

    /// <summary>In a column a control is as wide as there is space.</summary>
    public Rect Take(Vector2 size)
    {
        var place = new Rect(_next, isRow ? size : size with { X = MathF.Max(1, Left.Width) });
        Skip(place.Size);
        return place;
    }

    public void Skip(Vector2 size)
    {
        _end = Vector2.Max(_end, _next + size);
        _next += isRow ? new Vector2(size.X + Gap, 0) : new(0, size.Y + Gap);
    }
}
