namespace Engine.Desktop;

/// <summary>
/// A letter as a distance field. Its hard corners are rounded: the ink is made thinner and then thicker again. Half of the range lies inside.
/// </summary>
static class GlyphField
{
    /// <summary>Pixels of the field to the height of a line, and free pixels around the letter.</summary>
    public const int Line = 64, Margin = 8;

    /// <summary>How far the field reaches, inwards and outwards together, as a share of the line.</summary>
    public const float Range = 0.25f;

    const int Shrink = 3, Large = Line * Shrink;
    const float Roundness = 0.046f, Thin = 0.016f, Weight = 0.012f;

    public static (byte[] Pixels, int Width, int Height) Make(LetterMask letter)
    {
        const int border = Margin * Shrink;
        int width = (letter.Width + Shrink - 1) / Shrink + 2 * Margin, height = (letter.Height + Shrink - 1) / Shrink + 2 * Margin;
        int w = width * Shrink, h = height * Shrink;
        var ink = new bool[w * h];
        for (int y = 0; y < letter.Height; y++)
            for (int x = 0; x < letter.Width; x++) ink[(y + border) * w + x + border] = letter.Ink[y * letter.Width + x] > 127;

        const float round = Roundness * Large;
        float[] toPaper = Distances(ink, w, h, false), toInk = Distances(ink, w, h, true);
        var core = new bool[w * h];
        for (int i = 0; i < core.Length; i++) core[i] = toPaper[i] > round;
        float[] toCore = Distances(core, w, h, true), insideCore = Distances(core, w, h, false);

        var pixels = new byte[width * height];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                int i = (y * Shrink + 1) * w + x * Shrink + 1;
                float rounded = (core[i] ? insideCore[i] + round : round - toCore[i]) / Large;
                float plain = (ink[i] ? toPaper[i] : -toInk[i]) / Large; // saves thin joints that the rounding would eat
                float inside = MathF.Max(rounded, plain - Thin) + Weight;
                pixels[y * width + x] = (byte)Math.Clamp((inside / Range + 0.5f) * 255, 0, 255);
            }
        return (pixels, width, height);
    }

    public static LetterMask? Draw(char letter) => Typeface.Draw(letter, Large);
    public static float Share(int pixels) => pixels / (float)Large;

    /// <summary>For every pixel the distance to the nearest one whose value is the target.</summary>
    static float[] Distances(bool[] map, int width, int height, bool target)
    {
        var squares = new float[map.Length];
        for (int i = 0; i < map.Length; i++) squares[i] = map[i] == target ? 0 : 1e9f;
        int longest = Math.Max(width, height);
        var centre = new int[longest];
        var from = new float[longest + 1];
        var old = new float[longest];
        for (int x = 0; x < width; x++) Sweep(squares, x, width, height, centre, from, old);
        for (int y = 0; y < height; y++) Sweep(squares, y * width, 1, width, centre, from, old);
        for (int i = 0; i < map.Length; i++) squares[i] = MathF.Sqrt(squares[i]);
        return squares;
    }

    /// <summary>The lower envelope of parabolas along one line: exact squared distances in linear time.</summary>
    static void Sweep(float[] squares, int start, int step, int count, int[] centre, float[] from, float[] old)
    {
        for (int i = 0; i < count; i++) old[i] = squares[start + i * step];
        int k = 0;
        centre[0] = 0;
        (from[0], from[1]) = (float.MinValue, float.MaxValue);
        for (int q = 1; q < count; q++)
        {
            float meet = Meet(q, centre[k]);
            while (meet <= from[k]) meet = Meet(q, centre[--k]);
            centre[++k] = q;
            (from[k], from[k + 1]) = (meet, float.MaxValue);
        }
        k = 0;
        for (int q = 0; q < count; q++)
        {
            while (from[k + 1] < q) k++;
            squares[start + q * step] = (q - centre[k]) * (q - centre[k]) + old[centre[k]];
        }

        float Meet(int a, int b) => (old[a] + a * (float)a - old[b] - b * (float)b) / (2f * (a - b));
    }
}
