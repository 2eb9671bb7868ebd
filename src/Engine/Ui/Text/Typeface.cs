using System.Runtime.InteropServices;
using static StbTrueTypeSharp.StbTrueType;

namespace Engine;

/// <summary>
/// The one type face of the game: how wide its letters are. Measures are shares of the text size, which is the height of a whole line.
/// It needs no window, so texts are laid out alike in tests.
/// </summary>
public static unsafe class Typeface
{
    /// <summary>From the top of a line to the middle of its capitals: what looks like the middle of a text.</summary>
    public const float CapitalMiddle = 0.523f;

    /// <summary>The height of a line for letters that are 1 high.</summary>
    public const float LineHeight = 1.36f;

    static readonly stbtt_fontinfo Font = Open();
    static readonly float Scale = stbtt_ScaleForPixelHeight(Font, 1);
    static readonly Dictionary<char, float> Advances = [];

    public static string File => Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-ExtraBold.ttf");

    public static bool Has(char letter) => stbtt_FindGlyphIndex(Font, letter) != 0;

    /// <summary>How far the next letter stands from this one.</summary>
    public static float Advance(char letter)
    {
        if (Advances.TryGetValue(letter, out float known)) return known;
        int advance, bearing;
        stbtt_GetCodepointHMetrics(Font, Has(letter) ? letter : '?', &advance, &bearing);
        return Advances[letter] = advance * Scale;
    }

    /// <summary>Draws the letter as a mask for lines of this height; left and top say where it lies in them. Null for a letter without ink.</summary>
    public static LetterMask? Draw(char letter, int height)
    {
        float scale = stbtt_ScaleForPixelHeight(Font, height);
        int width, rows, left, top, ascent, descent, gap;
        stbtt_GetFontVMetrics(Font, &ascent, &descent, &gap);
        byte* ink = stbtt_GetCodepointBitmap(Font, scale, scale, Has(letter) ? letter : '?', &width, &rows, &left, &top);
        if (ink is null || width == 0 || rows == 0) return null;
        byte[] mask = new Span<byte>(ink, width * rows).ToArray();
        stbtt_FreeBitmap(ink, null);
        return new(mask, width, rows, left, top + (int)MathF.Round(ascent * scale));
    }

    static stbtt_fontinfo Open()
    {
        byte[] bytes = System.IO.File.ReadAllBytes(File);
        // The library reads from here for as long as the program runs.
        byte* data = (byte*)NativeMemory.Alloc((nuint)bytes.Length);
        bytes.CopyTo(new Span<byte>(data, bytes.Length));
        var font = new stbtt_fontinfo();
        return stbtt_InitFont(font, data, 0) != 0 ? font : throw new InvalidDataException($"{File} is no type face.");
    }
}

/// <param name="Ink">0 to 255 for each pixel, rows from the top.</param>
/// <param name="Top">From the top of the line.</param>
public sealed record LetterMask(byte[] Ink, int Width, int Height, int Left, int Top);
