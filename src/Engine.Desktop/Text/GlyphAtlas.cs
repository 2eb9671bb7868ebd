using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Where a letter lies in the atlas and, as shares of the text size, in its line (y down from the top).</summary>
readonly record struct Glyph(Rect Texture, Rect Line);

/// <summary>The letters that have been needed so far, as distance fields in one texture.</summary>
sealed unsafe class GlyphAtlas
{
    const int Width = 1024, Height = 1024;

    readonly Dictionary<char, Glyph> _glyphs = [];
    int _x, _y, _rowHeight;

    public GlyphAtlas()
    {
        var empty = new byte[Width * Height];
        fixed (byte* data = empty) Texture = Rlgl.LoadTexture(data, Width, Height, PixelFormat.UncompressedGrayscale, 1);
        GpuTarget.Smooth(Texture);

        // The letters of English texts are made now, on all cores. Others, such as accented ones, are made when a text first needs them.
        char[] common = [.. Enumerable.Range(33, 94).Select(code => (char)code), '×', '…', '–', '•'];
        var made = new (LetterMask? Mask, (byte[], int, int) Field)[common.Length];
        Parallel.For(0, common.Length, i =>
        {
            var mask = GlyphField.Draw(common[i]);
            made[i] = (mask, mask is null ? default : GlyphField.Make(mask));
        });
        for (int i = 0; i < common.Length; i++) Store(common[i], made[i].Mask, made[i].Field);
    }

    public uint Texture { get; }

    public Glyph this[char letter]
    {
        get
        {
            if (_glyphs.TryGetValue(letter, out var glyph)) return glyph;
            var mask = GlyphField.Draw(letter);
            return Store(letter, mask, mask is null ? default : GlyphField.Make(mask));
        }
    }

    Glyph Store(char letter, LetterMask? mask, (byte[] Pixels, int Width, int Height) field)
    {
        if (mask is null) return _glyphs[letter] = default;
        if (_x + field.Width > Width) (_x, _y, _rowHeight) = (0, _y + _rowHeight, 0);
        if (_y + field.Height > Height)
        {
            EngineConsole.Warning($"No room is left for the letter {letter}.");
            return _glyphs[letter] = default;
        }
        fixed (byte* data = field.Pixels) Rlgl.UpdateTexture(Texture, _x, _y, field.Width, field.Height, PixelFormat.UncompressedGrayscale, data);
        const float line = GlyphField.Line;
        var glyph = new Glyph(
            new(_x / (float)Width, _y / (float)Height, field.Width / (float)Width, field.Height / (float)Height),
            new(
                GlyphField.Share(mask.Left) - GlyphField.Margin / line, GlyphField.Share(mask.Top) - GlyphField.Margin / line,
                field.Width / line, field.Height / line));
        _x += field.Width;
        _rowHeight = Math.Max(_rowHeight, field.Height);
        return _glyphs[letter] = glyph;
    }
}
