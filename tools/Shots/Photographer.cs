using System.Diagnostics;
using System.Globalization;
using Content.Models;
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Shots;

/// <summary>Opens a window for one scene, lets it come to rest, and saves what the player would see.</summary>
static class Photographer
{
    const string Folder = "pictures";

    /// <summary>The pointer, for scenes that need one. The real one must not disturb a picture.</summary>
    public static ScriptedDevices Hand { get; private set; } = new();

    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    /// <param name="moments">Seconds of the scene at which a picture is taken, in their order.</param>
    public static void Take(string name, Action build, Vector2Int size, IReadOnlyList<float> moments)
    {
        var data = Directory.CreateTempSubdirectory("quorin-shots");
        try
        {
            var clock = new ManualClock();
            var platform = new DesktopPlatform("Quorin", data.FullName);
            Hand = new();
            using var engine = new EngineHost(new PosedPlatform(platform, Hand), clock) { TargetFrameRate = 0 };
            platform.Renderer.WorldScale = 2;
            platform.Renderer.SavesWholeWindow = true;
            Raylib.SetWindowSize(size.X, size.Y);
            SpriteCatalogue.Register(engine.Sprites);
            var watch = Stopwatch.StartNew();
            engine.Platform.Renderer.TakePictures(engine.Sprites.All);
            Console.WriteLine($"{engine.Sprites.All.Count} sprites in {watch.ElapsedMilliseconds} ms");
            build();
            Directory.CreateDirectory(Folder);
            int frame = 0;
            foreach (float moment in moments)
            {
                for (; frame < moment * 60; frame++) Step();
                string file = Path.GetFullPath(Path.Combine(Folder, (moments.Count == 1 ? name : string.Create(Invariant, $"{name}-{moment:00.00}")) + ".png"));
                engine.Platform.Renderer.SavePicture(file);
                engine.Frame();
                Console.WriteLine($"{file}: {platform.Renderer.StillVertices} still vertices");
            }

            void Step()
            {
                clock.Advance(1 / 60.0);
                engine.Frame();
            }
        }
        finally { data.Delete(recursive: true); }
    }

    sealed class PosedPlatform(DesktopPlatform desktop, ScriptedDevices hand) : IPlatform
    {
        public IWindow Window => desktop.Window;
        public IDevices Devices => hand;
        public IRenderer Renderer => desktop.Renderer;
        public ISpeakers Speakers => desktop.Speakers;
        public IDataFolder Data => desktop.Data;
        public IClipboard Clipboard => desktop.Clipboard;
        public ILinks Links => desktop.Links;
        public INetwork Network => desktop.Network;
        public IMessages Messages => desktop.Messages;
        public void Dispose() => desktop.Dispose();
    }
}
