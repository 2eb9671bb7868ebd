using Content.Models;
using Content.Models.Board;
using Engine;
using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Shots;

/// <summary>Pictures that are kept with the code: the one in the README, and the icon of the program and its window.</summary>
static class Keepsakes
{
    const string Icon = "src/Quorin/Quorin.ico", Picture = "src/Quorin/Quorin.png", Readme = "README.jpg";

    /// <summary>Pixels of each of the three parts of the README's picture, and between them.</summary>
    const int Width = 372, Height = 661, Gap = 24;

    /// <summary>The icon is the only picture so large that the usual detail would show corners.</summary>
    const float IconDetail = Detail.Picture / 8;

    static readonly Raylib_cs.Color Paper = Raylib_cs.Color.White;
    static readonly int[] IconSizes = [256, 64, 48, 32, 16];

    /// <summary>What the README shows, and when.</summary>
    static readonly (string Name, Action Scene, float Moment)[] Moments =
    [
        ("readme-board", static () =>
        {
            BoardHudScenes.Calm();
            // With this seed the present hides where it can't be seen.
            RandomSource.Seed(3);
            RoomScene.FinishAll();
        }, 4),
        ("readme-room", Scenes.All["beach-done"], 7), ("readme-merge", MergeScene.Later, 8),
    ];

    public static void Take(Photographer photographer)
    {
        var portrait = new Vector2Int(540, 960);
        photographer.Take("icon", TakeIcon, [portrait], [0.1f]);
        Join([.. Moments.Select(shown => photographer.Take(shown.Name, shown.Scene, [portrait], [shown.Moment]))]);
    }

    static void Join(string[] files)
    {
        var sheet = Raylib.GenImageColor(files.Length * (Width + Gap) - Gap, Height, Paper);
        for (int i = 0; i < files.Length; i++)
        {
            var picture = Raylib.LoadImage(files[i]);
            Raylib.ImageResize(ref picture, Width, Height);
            Raylib.ImageDraw(ref sheet, picture, new(0, 0, Width, Height), new(i * (Width + Gap), 0, Width, Height), Paper);
            Raylib.UnloadImage(picture);
        }
        Raylib.ExportImage(sheet, Readme);
        Raylib.UnloadImage(sheet);
    }

    /// <summary>The little king's head, photographed like all icons.</summary>
    static void TakeIcon()
    {
        const int size = 1024;
        var order = new SpriteModel(new("icon", new(size)), static () => Detail.At(IconDetail, Tokens.KingsHead).ToModel(), size);
        EngineHost.Current.Platform.Renderer.TakePictures([order]);
        var taken = Raylib.LoadImageFromTexture(new()
        {
            Id = (uint)order.Sprite.Texture!, Width = size, Height = size, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        });
        Raylib.ImageFlipVertical(ref taken);
        Unveil(ref taken);
        WriteIcon([.. IconSizes.Select(pixels => AsPng(taken, pixels))]);
        Raylib.UnloadImage(taken);
    }

    /// <summary>Photographs have premultiplied colours; files need them without.</summary>
    static void Unveil(ref Image picture)
    {
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
                if (Raylib.GetImageColor(picture, x, y) is { A: > 0 and < 255 } c)
                    Raylib.ImageDrawPixel(ref picture, x, y, new(Full(c.R, c.A), Full(c.G, c.A), Full(c.B, c.A), c.A));

        static byte Full(byte colour, byte alpha) => (byte)Math.Min(255, colour * 255 / alpha);
    }

    static byte[] AsPng(Image picture, int size)
    {
        var small = Raylib.ImageCopy(picture);
        Raylib.ImageResize(ref small, size, size);
        string file = Path.Combine(Path.GetTempPath(), $"quorin-icon-{size}.png");
        Raylib.ExportImage(small, file);
        Raylib.UnloadImage(small);
        byte[] png = File.ReadAllBytes(file);
        File.Delete(file);
        return png;
    }

    static void WriteIcon(byte[][] pictures)
    {
        // GNOME reads no .ico file whose pictures are PNG.
        File.WriteAllBytes(Picture, pictures[0]);
        using var file = new BinaryWriter(File.Create(Icon));
        foreach (int number in (ReadOnlySpan<int>)[0, 1, pictures.Length]) file.Write((short)number);
        int place = 6 + 16 * pictures.Length;
        for (int i = 0; i < pictures.Length; i++)
        {
            // 256 is written as 0.
            file.Write((byte)IconSizes[i]);
            file.Write((byte)IconSizes[i]);
            foreach (int number in (ReadOnlySpan<int>)[0, 1, 32]) file.Write((short)number);
            file.Write(pictures[i].Length);
            file.Write(place);
            place += pictures[i].Length;
        }
        foreach (byte[] picture in pictures) file.Write(picture);
    }
}
