using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Draws the world. While the camera or something that had rested moves, everything is drawn anew, at a resolution that the machine can bear.
/// Afterwards a picture of all that rests is kept, and each frame draws only what moves.
/// </summary>
sealed class WorldPainter : IDisposable
{
    /// <summary>Frames without a change after which it is worth while to keep a picture.</summary>
    const int CalmAfter = 2;

    static readonly WorldLight Daylight = new();

    readonly StillScene _still = new();
    readonly MovingMeshes _meshes;
    readonly WorldText _text;
    readonly WorldPictures _pictures = new();
    readonly FullScreen _screen = new();
    readonly GpuQueue _queue = new();
    readonly RoundShadows _shadows = new();
    readonly GpuProgram _paintStill = new(WorldShaders.StillVertex, WorldShaders.Pixel), _paintMoving = new(WorldShaders.MovingVertex, WorldShaders.Pixel);
    readonly GpuProgram _flicker = new(WorldShaders.FlickerVertex, WorldShaders.FlickerPixel);
    readonly GpuProgram _backdrop = new(FullScreen.FarVertex, WorldShaders.BackdropPixel);
    readonly GpuProgram _copy = new(FullScreen.Vertex, WorldShaders.CopyPixel);
    readonly RestingThings _things = new();
    readonly KeptPicture _kept;
    readonly CloseUp _closeUp = new();
    GpuTarget? _scaled;
    Sight _sight;
    int _calm;
    bool _isScaledKept;

    /// <summary>From where and in which light the world is seen, and in a window of which size.</summary>
    readonly record struct Sight(Matrix4x4 ToScreen, WorldLight Light, Vector3 ToEye, Vector2 Size);

    public WorldPainter(GlyphAtlas glyphs, MovingMeshes meshes) => (_text, _meshes, _kept) = (new(glyphs), meshes, new(_screen));

    /// <summary>
    /// Pixels of the world's picture per pixel of the screen, in each direction, while everything is drawn anew. Below 1 this saves time, above 1
    /// edges are smooth. The kept picture does not depend on it.
    /// </summary>
    public float Scale { get; set; } = 1;

    /// <summary>Whether the last frame drew the whole world: only then its time says something about the scale.</summary>
    public bool DrewAll { get; private set; }

    /// <summary>Vertices of all that stands still and can be seen from here.</summary>
    public int StillVertices => _still.Mesh?.VertexCount ?? 0;

    /// <param name="area">What the camera sees; around it the world goes on to the edges of the window.</param>
    public void Draw(WorldView world, Rect area, Vector2 window)
    {
        var light = world.Light ?? Daylight;
        DrewAll = false;
        if (world.Camera is not { } camera)
        {
            BeginWindow(window);
            Rlgl.DisableDepthTest();
            DrawBackdrop(light, window);
            End();
            return;
        }
        var toWindow = Matrix4x4.CreateScale(area.Width / window.X, area.Height / window.Y, 1)
            * Matrix4x4.CreateTranslation((2 * area.X + area.Width) / window.X - 1, (2 * area.Y + area.Height) / window.Y - 1, 0);
        var sight = new Sight(camera.View * camera.Projection(area.Width / area.Height) * toWindow, light, -camera.Transform.Forward, window);
        bool changed = _still.Update(world, light, sight.ToEye) | _things.Sort(world, _still, camera.Mask) | sight != _sight;
        _sight = sight;
        _calm = changed ? 0 : _calm + 1;
        if (changed) _kept.Forget();
        if (_calm < CalmAfter) DrawAnew(world, sight);
        else DrawKept(world, sight);
        End();
    }

    /// <summary>Draws all that was seen last, without looking whether anything has changed.</summary>
    public void Repeat(WorldView world)
    {
        DrawAnew(world, _sight);
        End();
    }

    /// <summary>The shadows and the kept picture are drawn anew.</summary>
    public void Forget()
    {
        _still.Forget();
        _sight = default;
    }

    static void BeginWindow(Vector2 size)
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    static void End()
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
    }

    void DrawAnew(WorldView world, in Sight sight)
    {
        DrewAll = true;
        if (Scale == 1) BeginWindow(sight.Size);
        else BeginScaled(sight);
        DrawResting(sight);
        Flicker(sight);
        DrawMoving(world, sight);
        if (Scale == 1) return;
        BeginWindow(sight.Size);
        Rlgl.DisableDepthTest();
        _copy.Use().Bind("picture", 0, _scaled!.Colour);
        _screen.Draw();
    }

    void BeginScaled(in Sight sight)
    {
        GpuTarget.Fit(ref _scaled, Math.Max(1, (int)(sight.Size.X * Scale)), Math.Max(1, (int)(sight.Size.Y * Scale)));
        _scaled!.BeginEmpty();
    }

    void DrawKept(WorldView world, in Sight sight)
    {
        if (_calm == CalmAfter) _isScaledKept = Scale > 1;
        if (_calm == CalmAfter && _isScaledKept)
        {
            // Edges that were smooth in motion must not get rough for a moment now.
            BeginScaled(sight);
            DrawResting(sight);
        }
        else if (!_kept.IsFinished)
        {
            var shift = _kept.BeginLayer((int)sight.Size.X, (int)sight.Size.Y);
            DrawResting(sight with { ToScreen = sight.ToScreen * shift });
            _kept.EndLayer();
        }
        bool isClose = _closeUp.TryBegin(_things.Moving.Models, sight.ToScreen, sight.Light.Direction, sight.Size);
        if (isClose) DrawBefore(world, sight with { ToScreen = sight.ToScreen * _closeUp.Zoom }, _closeUp.Share);
        BeginWindow(sight.Size);
        // Restoring the depth is half of the work, and only what moves outside the close-up needs it.
        if (_things.Moving.Count > (isClose ? _things.Moving.Models.Count : 0) || HasParticles(world) || _still.Lamps is not null)
            DrawBefore(world, sight, new(0, 0, 1, 1));
        else
        {
            BeginFlat();
            _kept.Show(_isScaledKept ? _scaled : null);
        }
        if (isClose) ShowCloseUp();
    }

    /// <summary>Draws what moves in front of a part of the kept picture.</summary>
    void DrawBefore(WorldView world, in Sight sight, Vector4 part)
    {
        BeginOpaque();
        _kept.ShowWithDepth(part, _isScaledKept ? _scaled : null);
        Flicker(sight);
        DrawMoving(world, sight);
    }

    void ShowCloseUp()
    {
        var place = _closeUp.Place;
        Rlgl.Viewport((int)place.X, (int)place.Y, (int)place.Width, (int)place.Height);
        BeginFlat();
        _copy.Use().Bind("picture", 0, _closeUp.Colour);
        _screen.Draw();
    }

    /// <summary>For pictures that hide all that was there.</summary>
    static void BeginFlat()
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
    }

    static void BeginOpaque()
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    /// <summary>What stands in front comes first, the backdrop last, so that the colours of hidden pixels are never computed.</summary>
    void DrawResting(in Sight sight)
    {
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        Paint(_things.Resting.Models, sight);
        if (_still.Mesh is not null)
        {
            Prepare(_paintStill, sight);
            _still.Mesh.Draw(_queue);
        }
        DrawBackdrop(sight.Light, sight.Size);
        Decorate(_things.Resting, sight);
    }

    void Flicker(in Sight sight)
    {
        if (_still.Lamps is not { } lamps) return;
        Rlgl.DisableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // After so many seconds both waves begin anew.
        _flicker.Use().Set("toScreen", sight.ToScreen).Set("time", (float)(EngineTime.Now % (20 * Math.PI)));
        lamps.Draw();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    void DrawMoving(WorldView world, in Sight sight)
    {
        Paint(_things.Moving.Models, sight);
        PaintParticles(world, sight);
        Decorate(_things.Moving, sight);
    }

    internal static bool HasParticles(WorldView world)
    {
        for (int i = 0; i < world.Particles.Count; i++)
            if (world.Particles[i].Pieces.Count > 0) return true;
        return false;
    }

    // ---- painting --------------------------------------------------------------------------

    void DrawBackdrop(WorldLight light, Vector2 window)
    {
        _backdrop.Use().Set("bottom", light.BackdropBottom.ToVector()).Set("top", light.BackdropTop.ToVector())
            .Set("aspect", window.X / window.Y);
        _screen.Draw();
    }

    void Prepare(GpuProgram program, in Sight sight) => program.Use()
        .Set("toScreen", sight.ToScreen).Set("toSun", _still.Shadow.ToSun).Set("shadeCentre", _still.Centre).Set("shadeReach", _still.Reach)
        .Set("sunDirection", Vector3.Normalize(sight.Light.Direction)).Set("sun", sight.Light.Sun).Set("sky", sight.Light.Sky)
        .Set("ground", sight.Light.Ground).Set("toEye", sight.ToEye).Bind("shadowMap", 0, _still.Shadow.Texture).Bind("contactShade", 1, _still.ContactShade);

    void Paint(List<ModelView> views, in Sight sight)
    {
        if (views.Count == 0) return;
        Prepare(_paintMoving, sight);
        foreach (var view in views)
        {
            var place = view.Transform.ToWorld;
            _paintMoving.Set("model", place).Set("lit", view.KeptPlace ?? place).Set("tint", view.Tint.ToVector());
            _meshes.Of(view.Model!).Draw();
        }
    }

    void PaintParticles(WorldView world, in Sight sight)
    {
        bool prepared = false;
        for (int i = 0; i < world.Particles.Count; i++)
            for (int k = 0; k < world.Particles[i].Pieces.Count; k++)
            {
                var piece = world.Particles[i].Pieces[k];
                if (!prepared) Prepare(_paintMoving, sight);
                prepared = true;
                var place = Matrix4x4.CreateScale(piece.Scale) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(piece.Turn))
                    * Matrix4x4.CreateTranslation(piece.Position);
                _paintMoving.Set("model", place).Set("lit", place).Set("tint", piece.Tint.ToVector());
                _meshes.Of(piece.Model).Draw();
            }
    }

    /// <summary>What lies or stands flat in the world: round shadows, writing, pictures.</summary>
    void Decorate(Seen seen, in Sight sight)
    {
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _shadows.Draw(seen.Models, sight.ToScreen, sight.Light.Direction);
        if (seen.Labels.Count > 0) _text.Draw(seen.Labels, sight.ToScreen);
        if (seen.Pictures.Count > 0) _pictures.Draw(seen.Pictures, sight.ToScreen);
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    public void Dispose()
    {
        _still.Dispose();
        _kept.Dispose();
        _scaled?.Dispose();
        _closeUp.Dispose();
    }
}
