#pragma warning disable RS0030 // The only place that may create a generator: all others use this class.
using System.Numerics;

namespace Engine;

/// <summary>The one source of chance. A run can be replayed from its seed.</summary>
public static class RandomSource
{
    static Random _random = new();

    /// <summary>For methods that need the framework's own type, to shuffle for example. Don't keep it: a new seed replaces it.</summary>
    public static Random Current => _random;

    public static void Seed(int seed) => _random = new(seed);

    /// <summary>From min up to, but not including, max; min if there is nothing between.</summary>
    public static int Int(int min, int max) => max <= min ? min : _random.Next(min, max);

    /// <summary>0 up to, but not including, 1.</summary>
    public static float Float() => _random.NextSingle();

    public static float Float(float min, float max) => min + (max - min) * _random.NextSingle();

    public static Vector2 InsideCircle()
    {
        var (sin, cos) = MathF.SinCos(Float() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(Float());
    }
}
