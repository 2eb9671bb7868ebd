using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Triangles that are made anew in every frame.</summary>
sealed unsafe class CornerStream<T> where T : unmanaged
{
    readonly T[] _corners;
    readonly uint _array, _buffer;

    public CornerStream(int most, params ReadOnlySpan<GpuField> fields)
    {
        _corners = new T[most];
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, most * Unsafe.SizeOf<T>(), true);
        GpuField.Describe<T>(fields);
        Rlgl.DisableVertexArray();
    }

    public int Count { get; private set; }

    public bool HasRoomFor(int more) => Count + more <= _corners.Length;

    public void Add(in T corner) => _corners[Count++] = corner;

    /// <summary>Draws what has been added, and forgets it.</summary>
    public void Draw()
    {
        if (Count == 0) return;
        fixed (T* data = _corners) Rlgl.UpdateVertexBuffer(_buffer, data, Count * Unsafe.SizeOf<T>(), 0);
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(0, Count);
        Rlgl.DisableVertexArray();
        Count = 0;
    }
}
