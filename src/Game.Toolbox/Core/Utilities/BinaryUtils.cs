namespace Core.Utilities;

/// <summary>Several small numbers in one.</summary>
public static class BinaryUtils
{
    public const int BASE = 24;
    public const int MAXID = 1 << BASE;

    /// <summary>Values must fit between their shifts.</summary>
    public static long Wrap(params ReadOnlySpan<(int Shift, long Value)> args)
    {
        long id = 0;
        foreach (var (shift, value) in args) id |= value << shift;
        return id;
    }

    /// <param name="id">The wrapped numbers.</param>
    /// <param name="baseShift">Where the wanted one begins.</param>
    /// <param name="width">Its number of bits.</param>
    public static long Unwrap(long id, int baseShift, int width) => id >> baseShift & (1L << width) - 1;
}
