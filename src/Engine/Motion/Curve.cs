namespace Engine;

/// <summary>A value over a share of time, through given points; straight between them and level outside.</summary>
public sealed class Curve(params (float Time, float Value)[] points)
{
    readonly (float Time, float Value)[] _points = [.. points.OrderBy(p => p.Time)];

    public static Curve Line { get; } = new((0, 0), (1, 1));

    public float At(float time)
    {
        if (_points.Length == 0) return 0;
        int next = 0;
        while (next < _points.Length && _points[next].Time <= time) next++;
        if (next == 0) return _points[0].Value;
        if (next == _points.Length) return _points[^1].Value;
        var (a, b) = (_points[next - 1], _points[next]);
        return a.Value + (b.Value - a.Value) * (time - a.Time) / (b.Time - a.Time);
    }
}
