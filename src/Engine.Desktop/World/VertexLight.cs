using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A vertex of what stands still: its light is worked out once, on the processor.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct StillVertex(Vector3 place, uint normal, uint inShade, uint inSun)
{
    public readonly Vector3 Place = place;

    /// <summary>The last byte of the normal is the light that flickers.</summary>
    public readonly uint Normal = normal, InShade = inShade, InSun = inSun;

    public static readonly GpuField[] Fields = [new(0, 3, false, 0), new(1, 4, true, 12), new(2, 4, true, 16), new(3, 4, true, 20)];
}

/// <summary>The same sums as in <see cref="WorldShaders"/>, for vertices that never move.</summary>
readonly struct VertexLight(WorldLight light, Vector3 toEye)
{
    readonly Vector3 _toSun = -Vector3.Normalize(light.Direction), _sun = light.Sun, _sky = light.Sky, _ground = light.Ground, _toEye = toEye;
    public Vector3 FromSun => -_toSun;

    readonly Vector3 _halfway = Vector3.Normalize(toEye - Vector3.Normalize(light.Direction));

    public StillVertex Shine(Vector3 place, Vector3 n, Vector3 colour, float gloss, float glow, bool flickers)
    {
        var paint = colour * colour;
        var ambient = Vector3.Lerp(_ground, _sky, n.Y * 0.5f + 0.5f)
            + new Vector3(0.44f, 0.36f, 0.28f) * MathF.Max(Vector3.Dot(n, new(0.66f, 0.28f, -0.70f)), 0);
        float facing = Math.Clamp((Vector3.Dot(n, _toSun) + 0.18f) / 1.18f, 0, 1), glance = MathF.Max(Vector3.Dot(n, _halfway), 0);
        float edge = 1 - MathF.Max(Vector3.Dot(n, _toEye), 0), rim = edge * edge * edge * (0.10f + 0.25f * gloss) * MathF.Max(n.Y * 0.5f + 0.5f, 0);
        float shine = glance * glance;
        shine *= shine;
        shine *= shine;
        var shaded = paint * (ambient + new Vector3(glow)) + rim * _sky + _sun * (gloss * 0.10f * shine);
        var sunny = _sun * (paint * facing + new Vector3(gloss * 0.9f * MathF.Pow(glance, 60)));
        uint flickering = flickers ? (uint)(Math.Clamp(glow, 0, 1) * 255) << 24 : 0;
        return new(place, Pack(n * 0.5f + new Vector3(0.5f)) & 0xFFFFFF | flickering, Encode(shaded), Encode(sunny));
    }

    /// <summary>Stored as square roots, so that dark tones stay distinct within 8 bits.</summary>
    static uint Encode(Vector3 light) => Pack(Vector3.SquareRoot(Vector3.Clamp(light, Vector3.Zero, new(3)) / 3));

    static uint Pack(Vector3 share)
    {
        var bytes = Vector3.Clamp(share, Vector3.Zero, Vector3.One) * 255 + new Vector3(0.5f);
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | 0xFF000000;
    }
}
