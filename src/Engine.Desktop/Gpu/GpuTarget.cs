using Raylib_cs;

namespace Engine.Desktop;

enum GpuDepth { None, Hidden, Readable }

/// <summary>A picture that can be drawn into and read as a texture, with its depth where that is asked for.</summary>
sealed unsafe class GpuTarget : IDisposable
{
    const int MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, Linear = 0x2601, Nearest = 0x2600, ClampToEdge = 0x812F;

    readonly uint _buffer = Rlgl.LoadFramebuffer();

    public GpuTarget(int width, int height, PixelFormat format = PixelFormat.UncompressedR8G8B8A8, GpuDepth depth = GpuDepth.Readable)
    {
        (Width, Height) = (width, height);
        // Always with a colour, even where only the depth is read: some drivers refuse a picture without one.
        Colour = Rlgl.LoadTexture(null, width, height, format, 1);
        Smooth(Colour);
        Rlgl.FramebufferAttach(_buffer, Colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (depth != GpuDepth.None) Depth = Rlgl.LoadTextureDepth(width, height, depth == GpuDepth.Hidden);
        if (depth == GpuDepth.Readable)
        {
            Sharpen(Depth);
            Rlgl.FramebufferAttach(_buffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }
        if (depth == GpuDepth.Hidden) Rlgl.FramebufferAttach(_buffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        if (!Rlgl.FramebufferComplete(_buffer)) throw new InvalidOperationException("The graphics driver refused a picture to draw into.");
        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }
    public int Height { get; }
    public uint Colour { get; }
    public uint Depth { get; }

    /// <summary>Makes a new target, and returns true, unless there already is one of this size.</summary>
    /// <param name="isScaled">False if each pixel becomes exactly one of another picture: reading it takes less time then.</param>
    public static bool Fit(ref GpuTarget? target, int width, int height, bool isScaled = true)
    {
        if (target is { } fits && fits.Width == width && fits.Height == height) return false;
        target?.Dispose();
        target = new(width, height);
        if (!isScaled) Sharpen(target.Colour);
        return true;
    }

    public void BeginEmpty()
    {
        Begin();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
    }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    static void Sharpen(uint texture)
    {
        Rlgl.TextureParameters(texture, MinFilter, Nearest);
        Rlgl.TextureParameters(texture, MagFilter, Nearest);
    }

    public static void Smooth(uint texture)
    {
        Rlgl.TextureParameters(texture, MinFilter, Linear);
        Rlgl.TextureParameters(texture, MagFilter, Linear);
        Rlgl.TextureParameters(texture, WrapS, ClampToEdge);
        Rlgl.TextureParameters(texture, WrapT, ClampToEdge);
    }

    public void Dispose()
    {
        // Unloading a framebuffer takes its depth with it.
        Rlgl.UnloadTexture(Colour);
        Rlgl.UnloadFramebuffer(_buffer);
    }
}
