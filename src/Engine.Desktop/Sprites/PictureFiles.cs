using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Sprites that come as files.</summary>
sealed unsafe class PictureFiles : IDisposable
{
    readonly List<uint> _textures = [];

    public Sprite Read(string name, byte[] file)
    {
        var image = Raylib.LoadImageFromMemory(file is [0xFF, 0xD8, ..] ? ".jpg" : ".png", file);
        if (image.Data is null) throw new InvalidDataException($"\"{name}\" is no picture that can be read.");
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        Raylib.ImageAlphaPremultiply(ref image);
        // Textures are read from the bottom.
        Raylib.ImageFlipVertical(ref image);
        uint texture = Rlgl.LoadTexture(image.Data, image.Width, image.Height, image.Format, 1);
        GpuTarget.Smooth(texture);
        _textures.Add(texture);
        var sprite = new Sprite(name, new(image.Width, image.Height)) { Texture = texture, Place = new(0, 0, 1, 1) };
        Raylib.UnloadImage(image);
        return sprite;
    }

    public void Dispose() => _textures.ForEach(Rlgl.UnloadTexture);
}
