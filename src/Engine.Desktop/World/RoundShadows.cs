using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Soft round shadows under things that throw no long one.</summary>
sealed class RoundShadows
{
    const int MaxVertices = 6 * 512;

    /// <summary>A shadow paler than this isn't drawn: that of a thing that waits high above the picture, for example.</summary>
    const float Palest = 0.03f;

    readonly GpuProgram _program = new(WorldShaders.DiscVertex, WorldShaders.DiscPixel);
    readonly VertexStream<Vertex> _vertices = new(MaxVertices, new GpuField(0, 3, false, 0), new GpuField(1, 3, false, 12));

    /// <param name="At">From the middle, −1 to 1 across the disc; the third number is its darkness.</param>
    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Vertex(Vector3 Place, Vector3 At);

    public void Draw(List<ModelView> views, in Matrix4x4 toScreen, Vector3 light)
    {
        foreach (var view in views)
            if (Under(view, light) is { } shadow && _vertices.HasRoomFor(6)) Add(shadow);
        if (_vertices.Count == 0) return;
        _program.Use().Set("toScreen", toScreen);
        _vertices.Draw();
    }

    /// <summary>The shadow of a thing; null where it throws none.</summary>
    public static RoundShadow? Under(ModelView view, Vector3 light)
    {
        if (view.ShadowRadius is <= 0) return null;
        var at = view.Transform.Position;
        // The higher the thing flies, the smaller and paler its shadow.
        float near = 1 / (1 + MathF.Max(0, at.Y - view.GroundHeight) * 0.6f);
        if (near < Palest) return null;
        var size = view.Model!.Bounds.Max - view.Model.Bounds.Min;
        float scale = view.Transform.WorldScale.X;
        // It falls away from the sun.
        var away = new Vector2(light.X, light.Z) / MathF.Max(0.2f, -light.Y) * (0.35f * size.Y * scale);
        return new(
            new(at.X + away.X, view.GroundHeight + 0.015f, at.Z + away.Y),
            (view.ShadowRadius ?? (size.X + size.Z) * 0.45f) * scale * (0.6f + 0.4f * near), 0.6f * near);
    }

    void Add(in RoundShadow shadow)
    {
        for (int i = 0; i < 6; i++)
        {
            float x = i is 1 or 2 or 4 ? 1 : -1, z = i is 2 or 4 or 5 ? 1 : -1;
            _vertices.Add(new(shadow.Middle + new Vector3(x, 0, z) * shadow.Radius, new(x, z, shadow.Darkness)));
        }
    }
}

readonly record struct RoundShadow(Vector3 Middle, float Radius, float Darkness);
