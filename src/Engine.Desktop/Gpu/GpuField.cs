using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>One value of a vertex: how many parts of which kind, and where it lies.</summary>
readonly record struct GpuField(uint Slot, int Count, bool IsBytes, int Offset)
{
    const int Float = 0x1406, Byte = 0x1401;

    /// <summary>Tells the vertex array that is being made what lies in its buffer.</summary>
    public static void Describe<T>(ReadOnlySpan<GpuField> fields) where T : unmanaged
    {
        foreach (var field in fields)
        {
            Rlgl.SetVertexAttribute(field.Slot, field.Count, field.IsBytes ? Byte : Float, field.IsBytes, Unsafe.SizeOf<T>(), field.Offset);
            Rlgl.EnableVertexAttribute(field.Slot);
        }
    }
}
