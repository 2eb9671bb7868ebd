using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Triangles that are made anew in every frame.</summary>
sealed unsafe class VertexStream<T> where T : unmanaged
{
    readonly T[] _vertices;
    readonly uint _array, _buffer;

    public VertexStream(int most, params ReadOnlySpan<GpuField> fields)
    {
        _vertices = new T[most];
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, most * Unsafe.SizeOf<T>(), true);
        GpuField.Describe<T>(fields);
        Rlgl.DisableVertexArray();
    }

    public int Count { get; private set; }

    public bool HasRoomFor(int more) => Count + more <= _vertices.Length;

    public void Add(in T vertex) => _vertices[Count++] = vertex;

    /// <summary>Draws what has been added, and forgets it.</summary>
    public void Draw()
    {
        if (Count == 0) return;
        fixed (T* data = _vertices) Rlgl.UpdateVertexBuffer(_buffer, data, Count * Unsafe.SizeOf<T>(), 0);
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(0, Count);
        Rlgl.DisableVertexArray();
        Count = 0;
    }
}
