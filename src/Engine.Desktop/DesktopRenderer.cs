using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws each frame: the world into the whole window, and the canvases over it.</summary>
public sealed unsafe class DesktopRenderer : IRenderer, IDisposable
{
    readonly GlyphAtlas _glyphs = new();
    readonly MovingMeshes _meshes = new();
    readonly WorldPainter _world;
    readonly UiPainter _ui;
    readonly SpriteStudio _studio;
    readonly PictureFiles _files = new();
    readonly DesktopWindow _window;
    readonly RenderScale _scale = new();
    float? _fixedScale;
    string? _picture;

    internal DesktopRenderer(DesktopWindow window)
    {
        _window = window;
        _world = new(_glyphs, _meshes);
        _ui = new(_glyphs);
        _studio = new();
    }

    /// <summary>Pixels of the world's picture per pixel of the screen, in each direction. Chosen by the machine's speed unless it is set.</summary>
    public float WorldScale { get => _world.Scale; set => _fixedScale = value; }

    /// <summary>Vertices of all that stands still in the world and faces the viewer. Without a graphics card they take most of the time.</summary>
    public int StillVertices => _world.StillVertices;

    /// <summary>Saved pictures show the world around the game's area too, as the player sees it.</summary>
    public bool SavesWholeWindow { get; set; }

    public void Draw(WorldView world, IReadOnlyList<Canvas> canvases)
    {
        var area = Screen.InWindow;
        var window = _window.Size.ToVector();
        // Takes their photographs, which is not possible while the world is being drawn.
        foreach (var picture in world.Pictures) _ = picture.Sprite?.Texture;
        long begin = Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Rlgl.DrawRenderBatchActive();
        // Old graphics cards refuse pictures wider than 8,192 pixels.
        _world.Scale = _fixedScale ?? MathF.Min(_scale.Value, MathF.Max(1, 8192 / MathF.Max(window.X, window.Y)));
        _world.Draw(world, area, window);
        _ui.Draw(canvases, area.Min, window);
        _studio.TidyUp();
        if (_picture is not null) Write(_picture, SavesWholeWindow ? new(Vector2.Zero, window) : area);
        _picture = null;
        DesktopWindow.ShowFrame();
        if (_world.DrewAll) _scale.Add(Stopwatch.GetElapsedTime(begin).TotalSeconds, window.X * window.Y);
        _window.Pace.EndFrame();
    }

    public void Skip()
    {
        Raylib.PollInputEvents();
        _window.Pace.EndFrame();
    }

    /// <summary>Draws the last frame once more without looking at the game, to measure what its triangles alone cost on this machine.</summary>
    public void Repeat(WorldView world)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Rlgl.DrawRenderBatchActive();
        _world.Repeat(world);
        _ui.Repeat();
        DesktopWindow.ShowFrame();
    }

    public void TakePictures(IReadOnlyList<SpriteModel> models) => _studio.Take(models);

    public void Forget()
    {
        _studio.Forget();
        _world.Forget();
    }

    public Sprite ReadPicture(string name, byte[] file) => _files.Read(name, file);

    public void SavePicture(string path) => _picture = path;

    void Write(string path, Rect area)
    {
        var (width, height) = _window.Size;
        var image = new Raylib_cs.Image
        {
            Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Raylib.ImageCrop(ref image, new(area.X, height - area.MaxY, area.Width, area.Height));
        Raylib.ExportImage(image, path);
        Raylib.UnloadImage(image);
    }

    public void Dispose()
    {
        _world.Dispose();
        _studio.Dispose();
        _files.Dispose();
        _meshes.Dispose();
    }
}
