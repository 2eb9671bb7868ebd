namespace Core.Common;

/// <summary>Counts tries down.</summary>
public sealed class CountdownInt(int total)
{
    public int Elapsed { get; private set; } = total;

    /// <summary>False when that was the last one.</summary>
    public bool Step() => --Elapsed > 0;
}
