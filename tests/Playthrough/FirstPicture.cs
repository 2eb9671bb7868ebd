using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Playthrough;

static class FirstPicture
{
    public static void IsNotEmpty()
    {
        string folder = Directory.CreateTempSubdirectory("quorin").FullName, picture = Path.Combine(folder, "first.png");
        try
        {
            using (var engine = new EngineHost(new DesktopPlatform("Quorin", folder), new RealClock()))
            {
                for (int i = 0; i < 10; i++) engine.Frame();
                engine.Platform.Renderer.SavePicture(picture);
                engine.Frame();
            }
            int colours = ColoursIn(picture);
            if (colours < 20) throw new InvalidOperationException($"The picture has {colours} colours.");
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static int ColoursIn(string file)
    {
        var image = Raylib.LoadImage(file);
        var colours = new HashSet<int>();
        for (int y = 0; y < image.Height; y += 7)
            for (int x = 0; x < image.Width; x += 7) colours.Add(Raylib.GetImageColor(image, x, y).GetHashCode());
        Raylib.UnloadImage(image);
        return colours.Count;
    }
}
