using System.Diagnostics;
using Content.Models;
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Shots;

/// <summary>Opens a window for one scene, lets it come to rest, and saves what the player would see.</summary>
static class Photographer
{
    const string Folder = "pictures";

    /// <param name="seconds">Of the scene, before the picture is taken.</param>
    public static void Take(string name, Action build, Vector2Int size, float seconds)
    {
        var data = Directory.CreateTempSubdirectory("quorin-shots");
        try
        {
            var clock = new ManualClock();
            var platform = new DesktopPlatform("Quorin", data.FullName);
            using var engine = new EngineHost(platform, clock) { TargetFrameRate = 0 };
            platform.Renderer.WorldScale = 2;
            Raylib.SetWindowSize(size.X, size.Y);
            SpriteCatalogue.Register(engine.Sprites);
            var watch = Stopwatch.StartNew();
            engine.Platform.Renderer.TakePictures(engine.Sprites.All);
            Console.WriteLine($"{engine.Sprites.All.Count} sprites in {watch.ElapsedMilliseconds} ms");
            build();
            for (int i = 0; i < seconds * 60; i++)
            {
                clock.Advance(1 / 60.0);
                engine.Frame();
            }
            Directory.CreateDirectory(Folder);
            string file = Path.GetFullPath(Path.Combine(Folder, name + ".png"));
            engine.Platform.Renderer.SavePicture(file);
            engine.Frame();
            Console.WriteLine($"{file}: {platform.Renderer.StillVertices} still vertices");
        }
        finally { data.Delete(recursive: true); }
    }
}
