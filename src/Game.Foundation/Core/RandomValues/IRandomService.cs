using System.Numerics;
using Core.CoreMath;

namespace Core.RandomValues;

/// <summary>All of the game's chance. Draws once in each call.</summary>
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
