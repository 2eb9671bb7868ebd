using System.Numerics;
using Core.CoreMath;

namespace Core.RandomValues;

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
        // Rounding can leave a rest behind the last weight.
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
