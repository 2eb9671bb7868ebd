namespace Core.CoreMath;

/// <summary>Both borders included.</summary>
public sealed record FloatRange(float Min, float Max)
{
    public FloatRange() : this(0, 0) { }

    public bool InRange(float value) => value >= Min && value <= Max;

    public static FloatRange operator -(FloatRange range) => new(-range.Max, -range.Min);
}
