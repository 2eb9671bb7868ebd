using System.Numerics;

namespace Engine;

public enum TextAlign { Left, Center, Right }

/// <summary>
/// Rich text (see <see cref="TextLayout"/>) in its rectangle. What does not fit is made smaller, never cut.
/// </summary>
public sealed class Label : Graphic
{
    /// <summary>Below this share of its size nobody could read it.</summary>
    const float Smallest = 0.4f;

    string _text = "";
    float _size = 40;
    bool _wraps, _isPlain;
    TextAlign _align = TextAlign.Center;
    TextLayout? _layout, _fullLayout;
    Vector2 _space;
    float _fullWidth;
    Dictionary<string, Color>? _linkColors;

    public string Text
    {
        get => _text;
        set => Set(ref _text, value);
    }

    /// <summary>Height of a line in units of the canvas.</summary>
    public float Size { get => _size; set => Set(ref _size, value); }

    public TextAlign Align { get => _align; set => Set(ref _align, value); }

    /// <summary>Begins at the top of the rectangle instead of standing in the middle of its height: for what is written line by line.</summary>
    public bool IsAtTop { get; set; }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wraps { get => _wraps; set => Set(ref _wraps, value); }

    /// <summary>Shows the text exactly as it is given, angle brackets too: for texts that come from outside.</summary>
    public bool IsPlain { get => _isPlain; set => Set(ref _isPlain, value); }

    public TextStyle Style { get; set; }

    /// <summary>What the text needs at its full size; a text that wraps is measured at the rectangle's width.</summary>
    public Vector2 PreferredSize => SizeAt(RectTransform!.Size.X);

    /// <summary>What the text needs at its full size in a rectangle of this width.</summary>
    internal Vector2 SizeAt(float width)
    {
        if (!_wraps) width = float.PositiveInfinity;
        if (_fullLayout is null || _fullWidth != width) (_fullLayout, _fullWidth) = (LayOut(_size, width), width);
        return _fullLayout.Size;
    }

    /// <summary>The text as it stands in its rectangle now.</summary>
    public TextLayout Layout
    {
        get
        {
            var space = RectTransform!.Size;
            if (_layout is not null && _space == space) return _layout;
            (_layout, _space) = (Fit(space), space);
            if (_linkColors is not null)
                foreach (var (link, color) in _linkColors) _layout.PaintLink(link, color);
            return _layout;
        }
    }

    /// <summary>The colour given to a link, or null where it has the text's own.</summary>
    public Color? LinkColor(string link) => _linkColors is not null && _linkColors.TryGetValue(link, out var color) ? color : null;

    /// <summary>Paints all letters of a link; null gives them back the colours that the text asks for.</summary>
    public void SetLinkColor(string link, Color? color)
    {
        if (LinkColor(link) == color) return;
        _linkColors ??= [];
        if (color is { } painted)
        {
            _linkColors[link] = painted;
            _layout?.PaintLink(link, painted);
        }
        else if (_linkColors.Remove(link)) _layout = null;
    }

    /// <summary>The id of the link at a pixel of the screen, or null.</summary>
    public string? LinkAt(Vector2 pixel) => Layout.LinkAt(ToLayout(pixel));

    /// <summary>The place in a plain text, between two letters, that is nearest to a pixel of the screen.</summary>
    internal int GapAt(Vector2 pixel) => Layout.GapAt(ToLayout(pixel));

    protected internal override void Paint(IUiPainter painter)
    {
        if (_text.Length > 0) painter.Text(Layout, TopLeft, Color, Style);
    }

    /// <summary>The layout's upper left corner in the label's own space. The middle of the capitals is centred, not that of the lines.</summary>
    Vector2 TopLeft
    {
        get
        {
            var (rect, size) = (RectTransform!.Rect, Layout.Size);
            float left = _align switch { TextAlign.Left => 0, TextAlign.Right => rect.Width - size.X, _ => (rect.Width - size.X) / 2 };
            return new(rect.X + left, IsAtTop ? rect.MaxY : rect.Center.Y + size.Y / 2 + (Typeface.CapitalMiddle - 0.5f) * Layout.TextSize);
        }
    }

    Vector2 ToLayout(Vector2 pixel)
    {
        var local = Transform.ToLocalPoint(new(pixel, Transform.Position.Z));
        return new Vector2(local.X, local.Y) - TopLeft;
    }

    TextLayout Fit(Vector2 space)
    {
        float width = _wraps ? space.X : float.PositiveInfinity;
        var layout = LayOut(_size, width);
        for (float size = _size; Overflows(layout, space) && size > _size * Smallest;)
        {
            float needed = MathF.Min(space.X / MathF.Max(1, layout.Size.X), space.Y / MathF.Max(1, layout.Size.Y));
            size = MathF.Max(_size * Smallest, size * (_wraps ? 0.94f : needed));
            layout = LayOut(size, width);
            if (!_wraps) break;
        }
        return layout;
    }

    TextLayout LayOut(float size, float width) => new(_text, size, width, _align, _isPlain);

    static bool Overflows(TextLayout layout, Vector2 space) => layout.Size.X > space.X + 0.5f || layout.Size.Y > space.Y + 0.5f;

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _layout = _fullLayout = null;
        if (Created) RectTransform?.InvalidateLayouts();
    }
}
