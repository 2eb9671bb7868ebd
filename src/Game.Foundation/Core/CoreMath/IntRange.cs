namespace Core.CoreMath;

public sealed record IntRange(int Min, int Max)
{
    public IntRange() : this(0, 0) { }

    /// <summary>Without the maximum.</summary>
    public bool IsInside(int value) => value >= Min && value < Max;
    public bool IsInsideIncludingAllBorders(int value) => value >= Min && value <= Max;

    public static IntRange operator -(IntRange range) => new(-range.Max, -range.Min);
}
