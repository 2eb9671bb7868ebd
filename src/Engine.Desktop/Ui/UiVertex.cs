using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Which shader draws it.</summary>
enum UiKind { Plate, Shadow, Ring, Picture, Letter, Plain, Masked }

/// <summary>What the shaders of the interface get for each corner. Colours are premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
struct UiVertex
{
    public static readonly GpuField[] Fields =
    [
        new(0, 2, false, 0), new(1, 2, false, 8), new(2, 4, false, 16), new(3, 2, false, 32), new(4, 4, true, 40), new(5, 4, true, 44), new(6, 4, true, 48),
    ];

    public Vector2 Place, At;
    public Vector4 Form;
    public Vector2 More;
    public uint First, Second, Third;

    /// <summary>A vertex between this one and another corner of the same element.</summary>
    public readonly UiVertex Towards(in UiVertex other, float share) => this with
    {
        Place = Vector2.Lerp(Place, other.Place, share),
        At = Vector2.Lerp(At, other.At, share),
        More = Vector2.Lerp(More, other.More, share),
        First = First == other.First ? First : Mix(First, other.First, share),
    };

    public static uint Mix(uint a, uint b, float share)
    {
        uint mixed = 0;
        for (int shift = 0; shift < 32; shift += 8) mixed |= (uint)float.Lerp(a >> shift & 255, b >> shift & 255, share) << shift;
        return mixed;
    }
}
