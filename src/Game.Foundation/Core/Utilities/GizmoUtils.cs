using System.Numerics;

namespace Core.Utilities;

/// <summary>Draws debug lines in the world. To be called by handlers of <see cref="IEngineLifecycle.GizmoDrawCall"/>.</summary>
public static class GizmoUtils
{
    const int CircleLines = 36;

    /// <summary>The circle is horizontal.</summary>
    public static void DrawGizmoCircle(Vector3 center, float radius, Color color)
    {
        var from = center + new Vector3(0, 0, radius);
        for (int i = 1; i <= CircleLines; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / CircleLines);
            var to = center + new Vector3(sin, 0, cos) * radius;
            GizmoLines.Draw(from, to, color);
            from = to;
        }
    }
}

/// <summary>Shows the debug lines of this frame above everything in the world. Without this component, nobody is asked to draw any.</summary>
public sealed class GizmoLines : Graphic
{
    const float HalfWidth = 1;

    static readonly List<(Vector3 From, Vector3 To, Color Color)> _lines = [];

    static GizmoLines() => TestReset.Register(_lines.Clear);

    public static void Draw(Vector3 from, Vector3 to, Color color) => _lines.Add((from, to, color));

    protected override void OnLateUpdate(float delta)
    {
        _lines.Clear();
        (GlobalRegs.Regs.Resolve<IEngineLifecycle>() as EngineLifecycle)?.DrawGizmos();
    }

    protected override void Paint(IUiPainter painter)
    {
        if (Camera.Active is not { } camera) return;
        foreach (var (from, to, color) in _lines)
        {
            Vector3 start = camera.WorldToScreen(from), end = camera.WorldToScreen(to);
            // Behind the viewer there is no place on the screen.
            if (start.Z <= 0 || end.Z <= 0) continue;
            Vector2 a = ToOwn(start), b = ToOwn(end), way = b - a;
            if (way == Vector2.Zero) continue;
            var side = Vector2.Normalize(new(-way.Y, way.X)) * HalfWidth;
            painter.Triangles([(a - side, color), (a + side, color), (b + side, color), (a - side, color), (b + side, color), (b - side, color)]);
        }
    }

    Vector2 ToOwn(Vector3 pixel) => Transform.ToLocalPoint(pixel with { Z = 0 }).ToVector2XY();
}
