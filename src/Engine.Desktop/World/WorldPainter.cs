using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Draws the world. What has not moved for a while is kept as a picture with its depth as long as the camera rests; then a frame only costs
/// what really moves.
/// </summary>
sealed class WorldPainter : IDisposable
{
    /// <summary>Frames that the camera rests before the kept picture is drawn once more, so large that its edges get smooth.</summary>
    const int SmoothAfter = 6;

    /// <summary>Pixels across for each of the kept picture, for smooth edges.</summary>
    const float Fine = 2;

    static readonly WorldLight Daylight = new();

    readonly StillScene _still = new();
    readonly MovingMeshes _meshes;
    readonly WorldText _text;
    readonly WorldPictures _pictures = new();
    readonly FullScreen _screen = new();
    readonly GpuMesh _disc = Disc();
    readonly GpuProgram _paintStill = new(WorldShaders.StillVertex, WorldShaders.Pixel), _paintMoving = new(WorldShaders.MovingVertex, WorldShaders.Pixel);
    readonly GpuProgram _paintDisc = new(WorldShaders.DiscVertex, WorldShaders.DiscPixel), _backdrop = new(FullScreen.Vertex, WorldShaders.BackdropPixel);
    readonly GpuProgram _restore = new(FullScreen.Vertex, WorldShaders.RestorePixel), _copy = new(FullScreen.Vertex, WorldShaders.CopyPixel);
    readonly RestingThings _things = new();
    GpuTarget? _kept, _fine, _whole;
    Matrix4x4 _lastView;
    WorldLight? _lastLight;
    int _sinceRedraw;

    public WorldPainter(GlyphAtlas glyphs, MovingMeshes meshes) => (_text, _meshes) = (new(glyphs), meshes);

    /// <summary>Pixels of the world's picture for each of the screen: above 1 edges get smooth, below 1 time is saved.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Corners of all that stands still and can be seen from here.</summary>
    public int StillVertices => _still.Mesh?.VertexCount ?? 0;

    /// <summary>Nothing is still being put together, so that the next picture is the final one.</summary>
    public bool IsSettled(WorldView world) => _still.IsSettled(world);

    public void Draw(WorldView world, Rect area)
    {
        int width = Math.Max(1, (int)(area.Width * Scale)), height = Math.Max(1, (int)(area.Height * Scale));
        bool resized = Fit(ref _kept, width, height);
        Fit(ref _whole, width, height);
        var light = world.Light ?? Daylight;
        if (world.Camera is not { } camera)
        {
            Rlgl.Viewport((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
            Rlgl.DisableDepthTest();
            DrawBackdrop(light);
            Rlgl.DisableShader();
            return;
        }

        var toScreen = camera.View * camera.Projection(area.Width / area.Height);
        var toEye = -camera.Transform.Forward;
        bool redraw = _still.Update(world, light, toEye) | _things.Sort(world, _still, camera.Mask) | toScreen != _lastView | light != _lastLight | resized;
        (_lastView, _lastLight) = (toScreen, light);
        _sinceRedraw = redraw ? 0 : _sinceRedraw + 1;
        if (redraw) DrawKept(_kept!, toScreen, light, toEye);
        else if (_sinceRedraw == SmoothAfter && Scale < Fine) Smooth(toScreen, light, toEye);

        var shown = _kept!;
        if (_things.Moving.Count > 0 || HasParticles(world))
        {
            DrawMoving(world, toScreen, light, toEye);
            shown = _whole!;
        }
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        _copy.Use().Bind("picture", 0, shown.Colour);
        _screen.Draw();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
    }

    /// <summary>All that rests, in one picture with its depth.</summary>
    void DrawKept(GpuTarget target, in Matrix4x4 toScreen, WorldLight light, Vector3 toEye)
    {
        target.Begin();
        Rlgl.EnableDepthMask();
        Rlgl.EnableDepthTest();
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        DrawBackdrop(light);
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        if (_still.Mesh != null)
        {
            Prepare(_paintStill, toScreen, light, toEye);
            _still.Mesh.Draw();
        }
        Paint(_things.Resting.Models, toScreen, light, toEye);
        Decorate(_things.Resting, toScreen, light);
    }

    /// <summary>Draws the kept picture at double size and halves it. Only its colours are replaced: its depth is right as it is.</summary>
    void Smooth(in Matrix4x4 toScreen, WorldLight light, Vector3 toEye)
    {
        Fit(ref _fine, (int)(_kept!.Width * Fine), (int)(_kept.Height * Fine));
        DrawKept(_fine!, toScreen, light, toEye);
        _kept.Begin();
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableColorBlend();
        _copy.Use().Bind("picture", 0, _fine!.Colour);
        _screen.Draw();
        Rlgl.EnableDepthMask();
    }

    /// <summary>The kept picture with what moves in front of it and behind its things.</summary>
    void DrawMoving(WorldView world, in Matrix4x4 toScreen, WorldLight light, Vector3 toEye)
    {
        _whole!.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableColorBlend();
        _restore.Use().Bind("picture", 0, _kept!.Colour).Bind("depths", 1, _kept.Depth);
        _screen.Draw();
        Paint(_things.Moving.Models, toScreen, light, toEye);
        PaintParticles(world, toScreen, light, toEye);
        Decorate(_things.Moving, toScreen, light);
    }

    static bool HasParticles(WorldView world)
    {
        for (int i = 0; i < world.Particles.Count; i++)
            if (world.Particles[i].Pieces.Count > 0) return true;
        return false;
    }

    static bool Fit(ref GpuTarget? target, int width, int height)
    {
        if (target is { } fits && fits.Width == width && fits.Height == height) return false;
        target?.Dispose();
        target = new(width, height);
        return true;
    }

    // ---- painting --------------------------------------------------------------------------

    void DrawBackdrop(WorldLight light)
    {
        _backdrop.Use().Set("bottom", light.BackdropBottom.ToVector()).Set("top", light.BackdropTop.ToVector());
        _screen.Draw();
    }

    void Prepare(GpuProgram program, in Matrix4x4 toScreen, WorldLight light, Vector3 toEye) => program.Use()
        .Set("toScreen", toScreen).Set("toSun", _still.Shadow.ToSun).Set("shadeCentre", _still.Centre).Set("shadeReach", _still.Reach)
        .Set("sunDirection", Vector3.Normalize(light.Direction)).Set("sun", light.Sun).Set("sky", light.Sky).Set("ground", light.Ground)
        .Set("toEye", toEye).Bind("shadowMap", 0, _still.Shadow.Texture).Bind("contactShade", 1, _still.ContactShade);

    void Paint(List<ModelView> views, in Matrix4x4 toScreen, WorldLight light, Vector3 toEye)
    {
        if (views.Count == 0) return;
        Prepare(_paintMoving, toScreen, light, toEye);
        foreach (var view in views)
        {
            _paintMoving.Set("model", view.Transform.ToWorld).Set("tint", view.Tint.ToVector());
            _meshes.Of(view.Model!).Draw();
        }
    }

    void PaintParticles(WorldView world, in Matrix4x4 toScreen, WorldLight light, Vector3 toEye)
    {
        bool prepared = false;
        foreach (var particles in world.Particles)
            foreach (var piece in particles.Pieces)
            {
                if (!prepared) Prepare(_paintMoving, toScreen, light, toEye);
                prepared = true;
                var place = Matrix4x4.CreateScale(piece.Scale) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(piece.Turn))
                    * Matrix4x4.CreateTranslation(piece.Position);
                _paintMoving.Set("model", place).Set("tint", piece.Tint.ToVector());
                _meshes.Of(piece.Model).Draw();
            }
    }

    /// <summary>What lies or stands flat in the world: round shadows, writing, pictures.</summary>
    void Decorate(Seen seen, in Matrix4x4 toScreen, WorldLight light)
    {
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        bool prepared = false;
        foreach (var view in seen.Models)
        {
            if (view.ShadowRadius is <= 0) continue;
            if (!prepared) _paintDisc.Use().Set("toScreen", toScreen);
            prepared = true;
            var at = view.Transform.Position;
            var (size, scale) = (view.Model!.Bounds.Max - view.Model.Bounds.Min, view.Transform.WorldScale.X);
            // It falls away from the sun. The higher the thing flies, the smaller and paler its shadow.
            var away = new Vector2(light.Direction.X, light.Direction.Z) / MathF.Max(0.2f, -light.Direction.Y) * (size.Y * scale * 0.35f);
            float height = MathF.Max(0, at.Y - view.GroundHeight), near = 1 / (1 + height * 0.6f);
            float radius = (view.ShadowRadius ?? (size.X + size.Z) * 0.45f) * scale * (0.6f + 0.4f * near);
            _paintDisc.Set("disc", new Vector4(at.X + away.X, view.GroundHeight + 0.015f, at.Z + away.Y, radius)).Set("strength", 0.6f * near);
            _disc.Draw();
        }
        if (seen.Labels.Count > 0) _text.Draw(seen.Labels, toScreen);
        if (seen.Pictures.Count > 0) _pictures.Draw(seen.Pictures, toScreen);
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
    }

    /// <summary>Rings that fade out; the height of a corner is its darkness.</summary>
    static GpuMesh Disc()
    {
        const int around = 20, rings = 3;
        var corners = new List<Vector3> { Vector3.UnitY };
        var triangles = new List<int>();
        for (int ring = 1; ring <= rings; ring++)
            for (int i = 0; i < around; i++)
            {
                float out1 = ring / (float)rings;
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / around);
                corners.Add(new(cos * out1, (1 - out1) * (1 - out1) * (1 + 2 * out1), sin * out1));
            }
        for (int i = 0; i < around; i++)
        {
            int next = (i + 1) % around;
            triangles.AddRange([0, 1 + next, 1 + i]);
            for (int ring = 1; ring < rings; ring++)
            {
                int inner = 1 + (ring - 1) * around, outer = inner + around;
                triangles.AddRange([inner + i, inner + next, outer + i, inner + next, outer + next, outer + i]);
            }
        }
        return GpuMesh.Of<Vector3>([.. corners], [.. triangles], new GpuField(0, 3, false, 0));
    }

    public void Dispose()
    {
        _still.Dispose();
        _kept?.Dispose();
        _fine?.Dispose();
        _whole?.Dispose();
    }
}
