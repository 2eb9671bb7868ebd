using Raylib_cs;

namespace Engine.Desktop;

/// <summary>What stands for the window in its frame and in the task bar.</summary>
static unsafe class WindowIcon
{
    /// <param name="file">An .ico file whose pictures are PNG: the system chooses the size that fits.</param>
    public static void Show(Stream file)
    {
        // On macOS programs have icons, windows have none.
        if (OperatingSystem.IsMacOS()) return;
        var reader = new BinaryReader(file);
        file.Position = 4;
        var pictures = new Raylib_cs.Image[reader.ReadInt16()];
        for (int i = 0; i < pictures.Length; i++)
        {
            file.Position = 6 + 16 * i + 8;
            int length = reader.ReadInt32();
            file.Position = reader.ReadInt32();
            pictures[i] = Raylib.LoadImageFromMemory(".png", reader.ReadBytes(length));
            Raylib.ImageFormat(ref pictures[i], PixelFormat.UncompressedR8G8B8A8);
        }
        fixed (Raylib_cs.Image* first = pictures) Raylib.SetWindowIcons(first, pictures.Length);
        foreach (var picture in pictures) Raylib.UnloadImage(picture);
    }
}
