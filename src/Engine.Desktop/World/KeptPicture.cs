using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// What rests in the world, kept with its depth as long as the camera rests too. Its edges get smooth over the first frames: each draws all of it
/// once more, moved by a part of a pixel, and mixes it in. So no frame costs more than one of the moving camera.
/// </summary>
sealed class KeptPicture(FullScreen screen) : IDisposable
{
    /// <summary>In pixels. The first one stays in its place, for the depth is taken from it.</summary>
    static readonly Vector2[] Shifts = [Vector2.Zero, new(0.125f, 0.375f), new(-0.375f, 0.125f), new(-0.125f, -0.375f), new(0.375f, -0.125f)];

    readonly GpuProgram _mix = new(FullScreen.Vertex, WorldShaders.MixPixel);
    readonly GpuProgram _restore = new(FullScreen.Vertex, WorldShaders.RestorePixel), _copy = new(FullScreen.Vertex, WorldShaders.CopyPixel);
    GpuTarget? _picture, _layer;
    int _layers;

    public bool IsFinished => _layers == Shifts.Length;

    /// <summary>It no longer shows what there is.</summary>
    public void Forget() => _layers = 0;

    /// <summary>Has the next layer drawn: whatever follows goes there.</summary>
    /// <returns>What moves the layer in its place, after the projection.</returns>
    public Matrix4x4 BeginLayer(int width, int height)
    {
        if (GpuTarget.Fit(ref _picture, width, height, isScaled: false)) _layers = 0;
        GpuTarget.Fit(ref _layer, width, height, isScaled: false);
        (_layers == 0 ? _picture! : _layer!).BeginEmpty();
        var shift = Shifts[_layers] * 2 / new Vector2(width, height);
        return Matrix4x4.CreateTranslation(shift.X, shift.Y, 0);
    }

    public void EndLayer()
    {
        if (_layers++ == 0) return;
        _picture!.Begin();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _mix.Use().Set("share", 1f / _layers).Bind("picture", 0, _layer!.Colour);
        screen.Draw();
        Rlgl.DisableColorBlend();
    }

    /// <param name="standIn">Shown instead until its own edges are smooth.</param>
    public void Show(GpuTarget? standIn)
    {
        _copy.Use().Bind("picture", 0, Shown(standIn).Colour);
        screen.Draw();
    }

    /// <summary>So that what is drawn afterwards can go behind its things.</summary>
    /// <param name="part">Left, bottom, width, height as shares of it.</param>
    /// <param name="standIn">Shown instead until its own edges are smooth.</param>
    public void ShowWithDepth(Vector4 part, GpuTarget? standIn)
    {
        var shown = Shown(standIn);
        _restore.Use().Set("part", part).Bind("picture", 0, shown.Colour).Bind("depths", 1, shown.Depth);
        screen.Draw();
    }

    GpuTarget Shown(GpuTarget? standIn) => IsFinished || standIn is null ? _picture! : standIn;

    public void Dispose()
    {
        _picture?.Dispose();
        _layer?.Dispose();
    }
}
