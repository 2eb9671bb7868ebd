namespace Core.CoreMath;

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
