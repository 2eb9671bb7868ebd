using System.Globalization;
using Content.Models;
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Shots;

/// <summary>Lets scenes come to rest, one after the other in the same window, and saves what the player would see.</summary>
sealed class Photographer : IDisposable
{
    const string Folder = "pictures";
    const int SettlingFrames = 30;

    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("quorin-shots");
    readonly DesktopPlatform _platform;

    public Photographer()
    {
        _platform = new("Quorin", _data.FullName);
        _platform.Renderer.WorldScale = 2;
        _platform.Renderer.SavesWholeWindow = true;
    }

    /// <summary>The pointer, for scenes that need one. The real one must not disturb a picture.</summary>
    public static ScriptedDevices Hand { get; private set; } = new();

    /// <param name="sizes">Of the window. The scene plays in the first one; the others are photographed at its end.</param>
    /// <param name="moments">Seconds of the scene at which a picture is taken, in their order.</param>
    /// <returns>The last picture's file.</returns>
    public string Take(string name, Action build, IReadOnlyList<Vector2Int> sizes, IReadOnlyList<float> moments)
    {
        var clock = new ManualClock();
        Hand = new();
        var platform = new PosedPlatform(_platform, Hand, new DiskFolder(Path.Combine(_data.FullName, name)));
        using var engine = new EngineHost(platform, clock) { TargetFrameRate = 0 };
        Raylib.SetWindowSize(sizes[0].X, sizes[0].Y);
        SpriteCatalogue.Register(engine.Sprites);
        build();
        Directory.CreateDirectory(Folder);
        int frame = 0;
        string file = "";
        foreach (float moment in moments)
        {
            for (; frame < moment * 60; frame++) Step();
            Save(moments.Count == 1 ? name : string.Create(Invariant, $"{name}-{moment:00.00}"));
        }
        foreach (var size in sizes.Skip(1))
        {
            Raylib.SetWindowSize(size.X, size.Y);
            for (int i = 0; i < SettlingFrames; i++) Step();
            Save($"{name}-{size.X}x{size.Y}");
        }
        return file;

        void Step()
        {
            clock.Advance(1 / 60.0);
            engine.Frame();
        }

        void Save(string picture)
        {
            file = Path.GetFullPath(Path.Combine(Folder, picture + ".png"));
            engine.Platform.Renderer.SavePicture(file);
            engine.Frame();
            Console.WriteLine($"{file}: {_platform.Renderer.StillVertices} still vertices");
        }
    }

    public void Dispose()
    {
        _platform.Dispose();
        _data.Delete(recursive: true);
    }

    sealed class PosedPlatform(DesktopPlatform desktop, ScriptedDevices hand, IDataFolder data) : IPlatform
    {
        public IWindow Window => desktop.Window;
        public IDevices Devices => hand;
        public IRenderer Renderer => desktop.Renderer;
        public ISpeakers Speakers => desktop.Speakers;
        public IDataFolder Data => data;
        public IClipboard Clipboard => desktop.Clipboard;
        public ILinks Links => desktop.Links;
        public INetwork Network => desktop.Network;
        public IMessages Messages => desktop.Messages;
        public void Dispose() { }
    }
}
