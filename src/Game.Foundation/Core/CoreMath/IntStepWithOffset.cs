namespace Core.CoreMath;

/// <summary>Offset, offset + step, offset + 2 steps, and so on.</summary>
public sealed record IntStepWithOffset(int Offset, int Step)
{
    public IntStepWithOffset() : this(0, 0) { }

    public int GetStepValue(int index) => Offset + index * Step;

    public static IntStepWithOffset operator -(IntStepWithOffset steps) => new(-steps.Offset, -steps.Step);
}
