using Raylib_cs;

namespace Playthrough;

static class PictureFile
{
    /// <summary>How many different colours a grid of its pixels has: an empty picture has few.</summary>
    public static int ColoursIn(string file)
    {
        var image = Raylib.LoadImage(file);
        var colours = new HashSet<int>();
        for (int y = 0; y < image.Height; y += 7)
            for (int x = 0; x < image.Width; x += 7) colours.Add(Raylib.GetImageColor(image, x, y).GetHashCode());
        Raylib.UnloadImage(image);
        return colours.Count;
    }
}
