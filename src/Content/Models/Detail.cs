namespace Content.Models;

/// <summary>
/// How finely round forms are cut, as the distance by which they may miss the true curve. What stands in the world is drawn again and again and
/// is made coarse: the normals stay smooth, so only outlines tell the difference. Pictures are taken once and may be fine.
/// </summary>
public static class Detail
{
    /// <summary>For round things that are seen from near; for all else in the world; for pictures; for large ones.</summary>
    public const float Near = 0.004f, World = 0.014f, Picture = 0.0025f, LargePicture = 0.00125f;

    [ThreadStatic] static float _tolerance;

    public static float Tolerance => _tolerance == 0 ? World : _tolerance;

    /// <summary>Makes something with another detail: <c>Detail.At(Detail.Picture, Coin)</c>.</summary>
    public static Shape At(float tolerance, Func<Shape> make)
    {
        float before = _tolerance;
        _tolerance = tolerance;
        try { return make(); }
        finally { _tolerance = before; }
    }

    internal static bool IsFine => Tolerance < Near;

    /// <summary>Straight pieces that make a whole turn of this radius. Twelve sectors, a common pattern, divide most of these numbers.</summary>
    internal static int Around(float radius) => (MathF.PI * MathF.Sqrt(radius / (2 * Tolerance))) switch
    {
        < 7 => 6,
        < 10 => 8,
        < 17 => 12,
        < 30 => 24,
        < 42 => 36,
        _ => 48,
    };
}
