using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws over the whole target with a pixel shader of one's own: <c>in vec2 u</c> runs from the lower left to the upper right.</summary>
sealed class FullScreen
{
    public const string Vertex = """
        #version 330
        layout(location=0) in vec2 place;
        out vec2 u;
        void main() { u = place * 0.5 + 0.5; gl_Position = vec4(place, 0.0, 1.0); }
        """;

    /// <summary>Behind everything that was drawn with depth.</summary>
    public static readonly string FarVertex = Vertex.Replace("vec4(place, 0.0, 1.0)", "vec4(place, 1.0, 1.0)");

    readonly GpuMesh _square = GpuMesh.Of<Vector2>([new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)], [0, 1, 2, 0, 2, 3], new GpuField(0, 2, false, 0));

    public void Draw()
    {
        Rlgl.DisableBackfaceCulling();
        _square.Draw();
        Rlgl.EnableBackfaceCulling();
    }
}
