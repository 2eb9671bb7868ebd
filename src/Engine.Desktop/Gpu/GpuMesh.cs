using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Triangles in the memory of the graphics card, split into parts that 16-bit indices can address. Vertices that no triangle uses are left out.
/// </summary>
sealed unsafe class GpuMesh : IDisposable
{
    readonly List<(uint Array, uint Vertices, uint Indices, int Count)> _parts = [];

    GpuMesh() { }

    public int VertexCount { get; private set; }

    public static GpuMesh Of<T>(ReadOnlySpan<T> vertices, ReadOnlySpan<int> triangles, params ReadOnlySpan<GpuField> fields) where T : unmanaged
    {
        var mesh = new GpuMesh();
        var place = new int[vertices.Length];
        var part = new List<T>();
        var used = new List<ushort>();
        for (int start = 0; start < triangles.Length;)
        {
            Array.Fill(place, -1);
            part.Clear();
            used.Clear();
            for (; start < triangles.Length && part.Count < ushort.MaxValue - 3; start += 3)
                for (int index = start; index < start + 3; index++)
                {
                    int from = triangles[index];
                    if (place[from] < 0)
                    {
                        place[from] = part.Count;
                        part.Add(vertices[from]);
                    }
                    used.Add((ushort)place[from]);
                }
            mesh.Add(CollectionsMarshal.AsSpan(part), CollectionsMarshal.AsSpan(used), fields);
        }
        return mesh;
    }

    void Add<T>(ReadOnlySpan<T> vertices, ReadOnlySpan<ushort> indices, ReadOnlySpan<GpuField> fields) where T : unmanaged
    {
        if (indices.IsEmpty) return;
        VertexCount += vertices.Length;
        uint array = Rlgl.LoadVertexArray(), vertexBuffer, indexBuffer;
        Rlgl.EnableVertexArray(array);
        fixed (T* data = vertices) vertexBuffer = Rlgl.LoadVertexBuffer(data, vertices.Length * Unsafe.SizeOf<T>(), false);
        GpuField.Describe<T>(fields);
        fixed (ushort* data = indices) indexBuffer = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        _parts.Add((array, vertexBuffer, indexBuffer, indices.Length));
    }

    public void Draw()
    {
        foreach (var part in _parts)
        {
            Rlgl.EnableVertexArray(part.Array);
            Rlgl.DrawVertexArrayElements(0, part.Count, null);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>In two halves, so that the first is being painted while the second is still on its way.</summary>
    public void Draw(GpuQueue queue)
    {
        foreach (var part in _parts)
        {
            int half = part.Count / 6 * 3;
            Rlgl.EnableVertexArray(part.Array);
            Rlgl.DrawVertexArrayElements(0, half, null);
            // Not more often: at each such call all cores wait for the slowest, which on a busy machine costs more than it gains.
            queue.Begin();
            Rlgl.DrawVertexArrayElements(half, part.Count - half, null);
        }
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        foreach (var part in _parts)
        {
            Rlgl.UnloadVertexArray(part.Array);
            Rlgl.UnloadVertexBuffer(part.Vertices);
            Rlgl.UnloadVertexBuffer(part.Indices);
        }
        _parts.Clear();
    }
}
