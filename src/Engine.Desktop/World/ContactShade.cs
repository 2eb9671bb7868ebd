using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// A height map of the scene seen from above, blurred twice. A point that lies lower than its surroundings gets less light: one texture
/// read gives furniture its soft contact with the floor. It is kept in bytes, which a processor reads faster than anything else.
/// </summary>
static unsafe class ContactShade
{
    const int Size = 512;
    // The floor of the rooms: anything below it counts as a hollow and is shaded all over.
    // Anything above the ceiling shades the ground as if it ended there.
    public const float Floor = -1.35f, Ceiling = 2.5f;

    /// <summary>Of a scene without anything in it.</summary>
    public static readonly byte[] Flat = new byte[4 * 4];

    /// <summary>Four bytes for each place: the heights around it, near by and further off.</summary>
    public static byte[] Make(StillVertex[] vertices, int[] triangles, Vector3 centre, float reach)
    {
        var heights = new float[Size * Size];
        Array.Fill(heights, Floor);
        for (int i = 0; i < triangles.Length; i += 3) Raise(heights, Cell(i), Cell(i + 1), Cell(i + 2));

        float cellsPerUnit = Size / (2 * reach);
        float[] near = Blur(heights, Math.Max(1, (int)(0.16f * cellsPerUnit))), far = Blur(heights, Math.Max(1, (int)(0.7f * cellsPerUnit)));
        byte[] pixels = new byte[near.Length * 4];
        for (int i = 0; i < near.Length; i++) (pixels[i * 4], pixels[i * 4 + 1]) = (Share(near[i]), Share(far[i]));
        return pixels;

        static byte Share(float height) => (byte)((height - Floor) / (Ceiling - Floor) * 255 + 0.5f);

        // x and z count in cells, y stays a height
        Vector3 Cell(int index)
        {
            var p = vertices[triangles[index]].Place - centre;
            return new((p.X / reach + 1) * Size / 2, MathF.Min(p.Y, Ceiling), (p.Z / reach + 1) * Size / 2);
        }
    }

    public static uint Upload(byte[] pixels)
    {
        int size = (int)MathF.Sqrt(pixels.Length / 4);
        uint texture;
        fixed (byte* data = pixels) texture = Rlgl.LoadTexture(data, size, size, PixelFormat.UncompressedR8G8B8A8, 1);
        GpuTarget.Smooth(texture);
        return texture;
    }

    static void Raise(float[] heights, Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 low = Vector3.Min(a, Vector3.Min(b, c)), high = Vector3.Max(a, Vector3.Max(b, c));
        float area = (b.X - a.X) * (c.Z - a.Z) - (b.Z - a.Z) * (c.X - a.X);
        if (MathF.Abs(area) < 1e-6f) return;
        for (int z = Math.Max(0, (int)low.Z); z <= Math.Min(Size - 1, (int)high.Z); z++)
            for (int x = Math.Max(0, (int)low.X); x <= Math.Min(Size - 1, (int)high.X); x++)
            {
                float px = x + 0.5f, pz = z + 0.5f;
                float u = ((b.X - px) * (c.Z - pz) - (b.Z - pz) * (c.X - px)) / area;
                float v = ((c.X - px) * (a.Z - pz) - (c.Z - pz) * (a.X - px)) / area;
                if (u < 0 || v < 0 || u + v > 1) continue;
                ref float height = ref heights[z * Size + x];
                height = MathF.Max(height, u * a.Y + v * b.Y + (1 - u - v) * c.Y);
            }
    }

    /// <summary>Three box blurs in each direction come close to a bell curve.</summary>
    static float[] Blur(float[] source, int radius)
    {
        var (from, to) = ((float[])source.Clone(), new float[source.Length]);
        for (int pass = 0; pass < 6; pass++)
        {
            var (along, across) = pass % 2 == 0 ? (1, Size) : (Size, 1);
            var (read, write) = (from, to);
            Parallel.For(0, Size, line =>
            {
                int start = line * across;
                float sum = 0;
                for (int i = -radius; i <= radius; i++) sum += read[start + Math.Clamp(i, 0, Size - 1) * along];
                for (int i = 0; i < Size; i++)
                {
                    write[start + i * along] = sum / (2 * radius + 1);
                    sum += read[start + Math.Min(i + radius + 1, Size - 1) * along] - read[start + Math.Max(i - radius, 0) * along];
                }
            });
            (from, to) = (to, from);
        }
        return from;
    }
}
