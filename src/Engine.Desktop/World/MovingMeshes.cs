using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

[StructLayout(LayoutKind.Sequential)]
readonly struct MovingVertex(in ModelVertex from)
{
    readonly Vector3 _place = from.Position, _normal = from.Normal;
    readonly uint _colour = Pack(from.Colour.X, from.Colour.Y, from.Colour.Z), _look = Pack(from.Gloss / 2, from.Glow / 2, 0);

    public static readonly GpuField[] Fields = [new(0, 3, false, 0), new(1, 3, false, 12), new(2, 4, true, 24), new(3, 4, true, 28)];

    static uint Pack(float a, float b, float c) => Byte(a) | Byte(b) << 8 | Byte(c) << 16 | 0xFF000000;
    static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}

/// <summary>One mesh for each model that is drawn by itself. Once nobody holds the model, its mesh is freed when a new one is made.</summary>
sealed class MovingMeshes : IDisposable
{
    readonly ConditionalWeakTable<Model, GpuMesh> _meshes = [];

    /// <summary>All meshes: the table forgets one together with its model, and then nothing would free its memory on the graphics card.</summary>
    readonly List<(WeakReference<Model> Model, GpuMesh Mesh)> _made = [];

    public GpuMesh Of(Model model)
    {
        if (_meshes.TryGetValue(model, out var mesh)) return mesh;
        FreeUnused();
        _meshes.Add(model, mesh = Make(model));
        _made.Add((new(model), mesh));
        return mesh;
    }

    void FreeUnused()
    {
        for (int i = _made.Count - 1; i >= 0; i--)
        {
            if (_made[i].Model.TryGetTarget(out _)) continue;
            _made[i].Mesh.Dispose();
            _made.RemoveAt(i);
        }
    }

    public static GpuMesh Make(Model model)
    {
        var vertices = new MovingVertex[model.Vertices.Length];
        for (int i = 0; i < vertices.Length; i++) vertices[i] = new(model.Vertices[i]);
        return GpuMesh.Of<MovingVertex>(vertices, model.Triangles, MovingVertex.Fields);
    }

    public void Dispose()
    {
        foreach (var (_, mesh) in _made) mesh.Dispose();
    }
}
