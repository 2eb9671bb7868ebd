using System.Numerics;

namespace Engine;

/// <summary>One corner of a model: colours are paint, gloss and glow say how it takes and gives light.</summary>
public readonly record struct ModelVertex(Vector3 Position, Vector3 Normal, Vector3 Colour, float Gloss, float Glow);

/// <summary>A solid thing made of painted triangles; never changed once made, and shared by all who show it.</summary>
public sealed class Model(ModelVertex[] vertices, int[] triangles)
{
    public ModelVertex[] Vertices { get; } = vertices;

    /// <summary>Three numbers of vertices each; counter-clockwise when seen from outside.</summary>
    public int[] Triangles { get; } = triangles;

    public (Vector3 Min, Vector3 Max) Bounds { get; } = BoundsOf(vertices);

    public static (Vector3 Min, Vector3 Max) BoundsOf(ReadOnlySpan<ModelVertex> vertices)
    {
        if (vertices.Length == 0) return default;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (ref readonly var vertex in vertices) (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        return (min, max);
    }
}
