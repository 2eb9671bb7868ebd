using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// What rests in the world, kept with its depth as long as the camera rests too. Its edges get smooth over the first frames: each draws all of it
/// once more, moved by a part of a pixel, and mixes it in. So no frame costs more than one of the moving camera.
/// </summary>
sealed class KeptPicture(FullScreen screen) : IDisposable
{
    /// <summary>In pixels. The first layer isn't shifted, because the depth is taken from it.</summary>
    static readonly Vector2[] Shifts = [Vector2.Zero, new(0.125f, 0.375f), new(-0.375f, 0.125f), new(-0.125f, -0.375f), new(0.375f, -0.125f)];

    readonly GpuProgram _mix = new(FullScreen.Vertex, WorldShaders.MixPixel);
    readonly GpuProgram _restore = new(FullScreen.Vertex, WorldShaders.RestorePixel), _copy = new(FullScreen.Vertex, WorldShaders.CopyPixel);
    GpuTarget? _picture, _layer;
    int _layers;

    public bool IsFinished => _layers == Shifts.Length;

    /// <summary>Called when the picture no longer shows what there is.</summary>
    public void Forget() => _layers = 0;

    /// <summary>Begins the next layer: everything is drawn into it until <see cref="EndLayer"/>.</summary>
    /// <returns>The layer's shift, to be applied after the projection.</returns>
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

    /// <summary>Restores the depth too, so that what is drawn afterwards can go behind things in the picture.</summary>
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
