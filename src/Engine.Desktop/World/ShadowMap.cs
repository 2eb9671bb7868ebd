using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The long shadows of what stands still: drawn once from the sun and blurred, so that one read gives a soft edge.</summary>
sealed class ShadowMap : IDisposable
{
    const int Size = 2048;

    readonly GpuProgram _depth = new(WorldShaders.DepthVertex, WorldShaders.DepthPixel), _soften = new(FullScreen.Vertex, WorldShaders.SoftenPixel);
    readonly FullScreen _screen = new();
    readonly GpuTarget _depths = new(Size, Size, PixelFormat.UncompressedGrayscale);
    readonly GpuTarget _across = new(Size / 2, Size / 2, PixelFormat.UncompressedR32, GpuDepth.None);
    readonly GpuTarget _soft = new(Size / 2, Size / 2, PixelFormat.UncompressedR32, GpuDepth.None);

    public uint Texture => _soft.Colour;
    public Matrix4x4 ToSun { get; private set; } = Matrix4x4.Identity;

    public void Draw(GpuMesh scene, Vector3 light, Vector3 centre, float reach)
    {
        // A tight range: with a loose one light leaks in under low things.
        float radius = reach * 1.45f + 1;
        var view = Matrix4x4.CreateLookAtLeftHanded(centre - light * radius * 1.2f, centre, Vector3.UnitY);
        ToSun = view * Orthographic(radius, radius * 0.2f, radius * 2.2f);

        _depths.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        // Nobody reads the colours, and writing them would take time.
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableBackfaceCulling();
        _depth.Use().Set("toScreen", ToSun);
        scene.Draw();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Soften(_depths.Depth, _across, Vector2.UnitX, first: true);
        Soften(_across.Colour, _soft, Vector2.UnitY, first: false);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
    }

    void Soften(uint source, GpuTarget target, Vector2 along, bool first)
    {
        target.Begin();
        _soften.Use().Bind("source", 0, source).Set("along", along * (first ? 1f : 2f) / Size).Set("first", first ? 1f : 0f);
        _screen.Draw();
    }

    static Matrix4x4 Orthographic(float half, float near, float far) => new()
    {
        M11 = 1 / half, M22 = 1 / half, M33 = 2 / (far - near), M43 = -(far + near) / (far - near), M44 = 1,
    };

    public void Dispose()
    {
        _depths.Dispose();
        _across.Dispose();
        _soft.Dispose();
    }
}
