namespace Core.CoreMath;

/// <summary>Both borders included.</summary>
public sealed record FloatRange(float Min, float Max)
{
    public FloatRange() : this(0, 0) { }

    public bool InRange(float value) => value >= Min && value <= Max;

    public static FloatRange operator -(FloatRange range) => new(-range.Max, -range.Min);
}

public sealed record IntRange(int Min, int Max)
{
    public IntRange() : this(0, 0) { }

    /// <summary>The maximum is excluded.</summary>
    public bool IsInside(int value) => value >= Min && value < Max;
    public bool IsInsideIncludingAllBorders(int value) => value >= Min && value <= Max;

    public static IntRange operator -(IntRange range) => new(-range.Max, -range.Min);
}

public sealed record ValueInFloatRange<T>(FloatRange Range, T Value) where T : struct
{
    public ValueInFloatRange() : this(new(), default) { }

    public bool InRange(float target) => Range.InRange(target);
}

/// <summary>Ranges may overlap: the earlier one wins.</summary>
public sealed record ValueInFloatRangeCollection<T> where T : struct
{
    public ValueInFloatRange<T>[] Ranges { get; init; } = [];

    /// <summary>The default outside all ranges.</summary>
    public T GetValue(float targetValue)
    {
        foreach (var entry in Ranges)
            if (entry.InRange(targetValue)) return entry.Value;
        return default;
    }
}

/// <summary>Offset, offset + step, offset + 2 steps, and so on.</summary>
public sealed record IntStepWithOffset(int Offset, int Step)
{
    public IntStepWithOffset() : this(0, 0) { }

    public int GetStepValue(int index) => Offset + index * Step;

    public static IntStepWithOffset operator -(IntStepWithOffset steps) => new(-steps.Offset, -steps.Step);
}
