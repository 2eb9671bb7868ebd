using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A rich text with every letter and picture in its place. It supports <c>&lt;b&gt;</c>, <c>&lt;color=#rrggbb&gt;</c>, <c>&lt;link=id&gt;</c>
/// (each with its own closing tag) and <c>&lt;sprite name=dice&gt;</c>. Anything else in angle brackets is text, and in a plain text everything is.
/// </summary>
public sealed class TextLayout
{
    /// <summary>A picture is a little higher than the letters around it.</summary>
    const float SpriteSize = 0.85f;

    /// <summary>Between a letter and a picture that follows it without a space, as a share of the text's size.</summary>
    const float SpriteGap = 0.1f;

    readonly List<TextPiece> _pieces = [];

    /// <summary>Where the caret can stand in a plain text: before each letter and at the end of each line, at the line's top.</summary>
    readonly List<(int Index, Vector2 Place)> _gaps = [];

    public TextLayout(string text, float size, float maxWidth = float.PositiveInfinity, TextAlign align = TextAlign.Center, bool isPlain = false)
    {
        TextSize = size;
        Read(text, isPlain);
        Break(maxWidth, align, isPlain);
    }

    /// <summary>Height of a line.</summary>
    public float TextSize { get; }

    public Vector2 Size { get; private set; }

    /// <summary>A span, because it is read in every frame that shows the text.</summary>
    public ReadOnlySpan<TextPiece> Pieces => CollectionsMarshal.AsSpan(_pieces);

    /// <summary>The link at a point, from the upper left of the text, y up; or null.</summary>
    public string? LinkAt(Vector2 point)
    {
        foreach (var piece in _pieces)
            if (piece.Link is not null && new Rect(piece.Place.X, piece.Place.Y - TextSize, piece.Advance, TextSize).Contains(point)) return piece.Link;
        return null;
    }

    /// <summary>
    /// The place between two letters of a plain text that is nearest to a point: from the upper left of the text, y up. Below the text it is its end.
    /// </summary>
    internal int GapAt(Vector2 point) => point.Y < -Size.Y ? _gaps[^1].Index : _gaps.MinBy(gap =>
        (Lines: MathF.Round(MathF.Abs(gap.Place.Y - TextSize / 2 - point.Y) / TextSize), Width: MathF.Abs(gap.Place.X - point.X))).Index;

    internal void PaintLink(string link, Color color)
    {
        for (int i = 0; i < _pieces.Count; i++)
            if (_pieces[i].Link == link) _pieces[i] = _pieces[i] with { Color = color };
    }

    void Read(string text, bool isPlain)
    {
        Color? color = null;
        string? link = null;
        bool bold = false;
        for (int i = 0; i < text.Length; i++)
        {
            int end = text[i] == '<' && !isPlain ? text.IndexOf('>', i) : -1;
            if (end > 0 && ReadTag(text.AsSpan(i + 1, end - i - 1)))
            {
                i = end;
                continue;
            }
            float advance = text[i] == '\n' ? 0 : Typeface.Advance(text[i]) * TextSize;
            _pieces.Add(new(text[i], null, default, advance, color, bold, link));
        }

        bool ReadTag(ReadOnlySpan<char> tag)
        {
            if (tag is "b" or "/b") bold = tag is "b";
            else if (tag is "/color") color = null;
            else if (tag is "/link") link = null;
            else if (tag.StartsWith("link=")) link = tag[5..].Trim('"').ToString();
            else if (tag.StartsWith("color="))
            {
                if (!Color.TryParse(tag[6..].Trim('"').ToString(), out var read)) return false;
                color = read;
            }
            else if (tag.StartsWith("sprite name="))
            {
                if (EngineHost.Current.Sprites.Find(tag[12..].Trim('"')) is not { } sprite) return true;
                if (_pieces is [.., { Letter: > ' ' } letter]) _pieces[^1] = letter with { Advance = letter.Advance + SpriteGap * TextSize };
                _pieces.Add(new(
                    default, sprite, default, SpriteSize * TextSize * Math.Clamp(sprite.Size.X / MathF.Max(1, sprite.Size.Y), 0.5f, 3), null, false, link));
            }
            else return false;
            return true;
        }
    }

    /// <summary>Puts each line in its place. Centred lines are made about equally long, so that the last one isn't a single word.</summary>
    void Break(float maxWidth, TextAlign align, bool isPlain)
    {
        var lines = FindLines(maxWidth, isPlain);
        if (align == TextAlign.Center && !isPlain && lines.Count > 1 && float.IsFinite(maxWidth))
            for (float narrowest = maxWidth / 2, step = maxWidth / 4; step > TextSize / 4; step /= 2)
            {
                var narrower = FindLines(narrowest + step, isPlain);
                if (narrower.Count == lines.Count) lines = narrower;
                else narrowest += step;
            }

        float widest = 0;
        foreach (var line in lines) widest = MathF.Max(widest, line.Width);
        Size = new(widest, lines.Count * TextSize);
        for (int row = 0; row < lines.Count; row++)
        {
            var line = lines[row];
            float x = align switch { TextAlign.Left => 0, TextAlign.Right => widest - line.Width, _ => (widest - line.Width) / 2 };
            for (int i = line.Start; i < line.End; i++)
            {
                _pieces[i] = _pieces[i] with { Place = new(x, -row * TextSize) };
                if (isPlain) _gaps.Add((i, _pieces[i].Place));
                x += _pieces[i].Advance;
            }
            if (isPlain) _gaps.Add((line.End, new(x, -row * TextSize)));
        }
        _pieces.RemoveAll(static p => p is { Letter: '\n' or ' ', Sprite: null, Link: null });
    }

    /// <summary>Breaks lines that are too long at their spaces. Only plain texts may break inside a word; a label makes others smaller.</summary>
    List<(int Start, int End, float Width)> FindLines(float maxWidth, bool breaksWords)
    {
        var lines = new List<(int Start, int End, float Width)>();
        int start = 0, lastSpace = -1;
        float width = 0, widthAtSpace = 0;
        for (int i = 0; i <= _pieces.Count; i++)
        {
            if (i == _pieces.Count || _pieces[i] is { Letter: '\n', Sprite: null })
            {
                lines.Add((start, i, width));
                (start, width, lastSpace) = (i + 1, 0, -1);
                continue;
            }
            if (_pieces[i] is { Letter: ' ', Sprite: null }) (lastSpace, widthAtSpace) = (i, width);
            width += _pieces[i].Advance;
            if (width <= maxWidth || i == lastSpace) continue;
            if (lastSpace >= 0)
            {
                lines.Add((start, lastSpace, widthAtSpace));
                start = lastSpace + 1;
                (i, width, lastSpace) = (lastSpace, 0, -1);
            }
            else if (breaksWords && i > start)
            {
                lines.Add((start, i, width - _pieces[i].Advance));
                (start, width) = (i--, 0);
            }
        }
        return lines;
    }
}
