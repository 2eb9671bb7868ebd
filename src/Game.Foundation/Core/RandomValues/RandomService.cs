using System.Numerics;
using Core.CoreMath;

namespace Core.RandomValues;

/// <summary>The game's random numbers.</summary>
public interface IRandomService
{
    Random RandomInst { get; }

    /// <summary>An index, chosen by weight.</summary>
    int GetRandomByProbabilities(float[] probabilities);

    /// <summary>True with this probability.</summary>
    bool NormalizedRndIsLess(float normalizedTargetValue);

    /// <summary>From -0.5 up to, but not including, 0.5.</summary>
    double NextDoubleSigned();
    float NextFloatSigned();

    /// <summary>From 0 up to, but not including, 1.</summary>
    float NextFloatUnsigned();
    int NextIntSigned();
    int NextIntUnsigned();
    float NextFloatNormalized();
    float NextFloatInRange(float minIncluded, float maxNotIncluded);
    int NextIntInRange(int minIncluded, int maxNotIncluded);

    /// <summary>A point on the unit circle, not inside it.</summary>
    Vector2Double GetRandomDouble2InCircleNormalized();
    Vector2 GetRandomFloat2InCircleNormalized();

    /// <summary>-1 or 1.</summary>
    float NextRandomSign();

    /// <summary>Random hexadecimal digits, at most 32.</summary>
    string NextStringId(int customLength = 12);
}

public sealed class RandomService : IRandomService
{
    const int STRING_ID_LENGTH = 12;

    public Random RandomInst => RandomSource.Current;

    public int GetRandomByProbabilities(float[] probabilities)
    {
        if (probabilities is not { Length: > 0 }) throw new ArgumentException("Probabilities array must not be null or empty.", nameof(probabilities));
        float sum = (float)probabilities.Sum(static weight => (double)weight);
        if (!(sum > 0)) throw new ArgumentException("The sum of probabilities must be positive.", nameof(probabilities));

        float drawn = (float)(RandomInst.NextDouble() * sum), total = 0;
        for (int i = 0; i < probabilities.Length; i++)
        {
            total += probabilities[i];
            if (total > drawn) return i;
        }
        // Because of rounding, the sum of all weights can remain a little too small.
        return Array.FindLastIndex(probabilities, static weight => weight > 0);
    }

    public bool NormalizedRndIsLess(float normalizedTargetValue) => RandomInst.NextDouble() < normalizedTargetValue;

    public double NextDoubleUnsigned() => RandomInst.NextDouble();
    public double NextDoubleSigned() => RandomInst.NextDouble() - 0.5;
    public float NextFloatSigned() => RandomInst.NextSingle() - 0.5f;
    public float NextFloatUnsigned() => RandomInst.NextSingle();
    public float NextFloatNormalized() => RandomInst.NextSingle();
    public float NextFloatInRange(float minIncluded, float maxNotIncluded) => (maxNotIncluded - minIncluded) * RandomInst.NextSingle() + minIncluded;

    public int NextIntSigned() => RandomInst.Next(int.MinValue, int.MaxValue);
    public int NextIntUnsigned() => RandomInst.Next();
    public int NextIntInRange(int minIncluded, int maxNotIncluded) => RandomInst.Next(minIncluded, maxNotIncluded);

    public Vector2Double GetRandomDouble2InCircleNormalized()
    {
        var (sin, cos) = Math.SinCos(RandomInst.NextDouble() * Math.Tau);
        return new(cos, sin);
    }

    public Vector2 GetRandomFloat2InCircleNormalized() => GetRandomDouble2InCircleNormalized();

    public float NextRandomSign() => RandomInst.NextDouble() < 0.5 ? -1 : 1;

    public string NextStringId(int customLength = STRING_ID_LENGTH)
    {
        string id = Guid.NewGuid().ToString("N");
        return customLength <= id.Length
            ? id[..customLength]
            : throw new ArgumentOutOfRangeException(nameof(customLength), "Custom length exceeds maximum allowed length.");
    }
}
