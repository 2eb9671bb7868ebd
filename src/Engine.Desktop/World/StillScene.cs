using System.Numerics;

namespace Engine.Desktop;

/// <summary>
/// All that stands still, joined into one mesh, with the shade it throws. A worker thread builds it: until that is done, the previous mesh is shown,
/// and new things are drawn by themselves.
/// </summary>
sealed class StillScene : IDisposable
{
    readonly ShadowMap _shadow = new();
    readonly HashSet<ModelView> _joined = [];
    Task<Build>? _building;
    ModelView[] _beingJoined = [];
    int _version = -1;
    WorldLight? _light;

    public GpuMesh? Mesh { get; private set; }

    /// <summary>Those parts of it that flicker; null where there are none.</summary>
    public GpuMesh? Lamps { get; private set; }

    public ShadowMap Shadow => _shadow;
    public uint ContactShade { get; private set; } = Desktop.ContactShade.Upload(Desktop.ContactShade.Flat);
    public Vector3 Centre { get; private set; }
    public float Reach { get; private set; } = 10;

    public bool Holds(ModelView view) => _joined.Contains(view);

    /// <summary>Takes in what has changed; true when the picture has to be drawn anew.</summary>
    public bool Update(WorldView world, WorldLight light, Vector3 toEye)
    {
        bool changed = false;
        if (_building is { IsCompleted: true }) changed = Finish();
        if (_building is null && (_version != world.StillVersion || _light != light))
        {
            (_version, _light) = (world.StillVersion, light);
            Begin(world, light, toEye);
            // A new room can't be shown in the light and shadows of the old one, so this waits for the worker.
            if (_building is not null && _beingJoined.Count(_joined.Contains) * 2 <= _beingJoined.Length)
            {
                ((IAsyncResult)_building).AsyncWaitHandle.WaitOne();
                changed |= Finish();
            }
        }
        return changed;
    }

    /// <summary>Mesh and shadows are built anew.</summary>
    public void Forget() => _version = -1;

    void Begin(WorldView world, WorldLight light, Vector3 toEye)
    {
        _beingJoined = [.. world.Models.Where(view => view is { IsStill: true, Model: not null })];
        var trembling = world.Models.Where(static view => view is { KeptPlace: not null, Model: not null });
        var parts = _beingJoined.Concat(trembling)
            .Select(view => new StillPart(view.Model!, view.KeptPlace ?? view.Transform.ToWorld, view.Tint, view.Flickers)).ToArray();
        int seen = _beingJoined.Length;
        var shine = new VertexLight(light, toEye);
        _building = Task.Run(() => Build.Make(parts, seen, shine, toEye));
    }

    bool Finish()
    {
        var done = _building!;
        _building = null;
        if (done.Exception is { } error)
        {
            EngineConsole.Error("The room could not be put together.", error);
            return false;
        }
#pragma warning disable RS0030 // It has ended: nothing waits here.
        var build = done.Result;
#pragma warning restore RS0030
        Mesh?.Dispose();
        Mesh = GpuMesh.Of<StillVertex>(build.Vertices, build.Seen, StillVertex.Fields);
        Lamps?.Dispose();
        Lamps = build.Glowing.Length > 0 ? GpuMesh.Of<StillVertex>(build.Vertices, build.Glowing, StillVertex.Fields) : null;
        (Centre, Reach) = (build.Centre, build.Reach);
        Raylib_cs.Rlgl.UnloadTexture(ContactShade);
        ContactShade = Desktop.ContactShade.Upload(build.Shade);
        using (var whole = GpuMesh.Of<StillVertex>(build.Vertices, build.Triangles, StillVertex.Fields))
            _shadow.Draw(whole, build.Light, build.Centre, build.Reach);
        _joined.Clear();
        _joined.UnionWith(_beingJoined);
        _beingJoined = [];
        return true;
    }

    public void Dispose()
    {
        Mesh?.Dispose();
        Lamps?.Dispose();
        _shadow.Dispose();
    }
}

readonly record struct StillPart(Model Model, Matrix4x4 Place, Color Tint, bool Flickers);

/// <summary>What the worker makes of the parts.</summary>
sealed class Build
{
    public required StillVertex[] Vertices { get; init; }
    public required int[] Triangles { get; init; }

    /// <summary>Only what can ever face the viewer, nearest first, so that the colours of hidden pixels are never computed.</summary>
    public required int[] Seen { get; init; }

    /// <summary>Of these, what flickers.</summary>
    public required int[] Glowing { get; init; }

    public required byte[] Shade { get; init; }
    public required Vector3 Centre { get; init; }
    public required float Reach { get; init; }
    public required Vector3 Light { get; init; }

    /// <param name="seenParts">How many of the parts can be seen; the others only throw their shadows.</param>
    public static Build Make(StillPart[] parts, int seenParts, VertexLight shine, Vector3 toEye)
    {
        int vertexCount = parts.Sum(p => p.Model.Vertices.Length), indexCount = parts.Sum(p => p.Model.Triangles.Length);
        var vertices = new StillVertex[vertexCount];
        var triangles = new int[indexCount];
        int firstVertex = 0, firstIndex = 0;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var (model, place, tint, flickers) in parts)
        {
            Matrix4x4.Invert(place, out var inverse);
            var forNormals = Matrix4x4.Transpose(inverse);
            var paint = new Vector3(tint.R, tint.G, tint.B);
            for (int i = 0; i < model.Vertices.Length; i++)
            {
                var v = model.Vertices[i];
                var at = Vector3.Transform(v.Position, place);
                vertices[firstVertex + i] = shine.Shine(
                    at, Vector3.Normalize(Vector3.TransformNormal(v.Normal, forNormals)), v.Colour * paint, v.Gloss, v.Glow, flickers);
                (min, max) = (Vector3.Min(min, at), Vector3.Max(max, at));
            }
            bool mirrored = place.GetDeterminant() < 0;
            for (int i = 0; i < model.Triangles.Length; i += 3)
            {
                triangles[firstIndex + i] = firstVertex + model.Triangles[i];
                triangles[firstIndex + i + 1] = firstVertex + model.Triangles[mirrored ? i + 2 : i + 1];
                triangles[firstIndex + i + 2] = firstVertex + model.Triangles[mirrored ? i + 1 : i + 2];
            }
            firstVertex += model.Vertices.Length;
            firstIndex += model.Triangles.Length;
        }
        if (vertexCount == 0) (min, max) = (-Vector3.One, Vector3.One);

        var size = max - min;
        float reach = MathF.Max(size.X, size.Z) / 2 + 0.5f;
        var centre = new Vector3((min.X + max.X) / 2, 0, (min.Z + max.Z) / 2);
        int[] seen = SeenFrom(toEye, vertices, triangles.AsSpan(0, parts.Take(seenParts).Sum(static p => p.Model.Triangles.Length)));
        return new()
        {
            Vertices = vertices, Triangles = triangles, Seen = seen,
            Glowing = [.. seen.Chunk(3).Where(triangle => vertices[triangle[0]].Normal >> 24 > 0).SelectMany(triangle => triangle)],
            Shade = ContactShade.Make(vertices, triangles, centre, reach), Centre = centre, Reach = reach, Light = shine.FromSun,
        };
    }

    static int[] SeenFrom(Vector3 toEye, StillVertex[] vertices, ReadOnlySpan<int> triangles)
    {
        // The camera swings a little, so what looks just away may still come into view.
        const float away = -0.35f;

        var seen = new List<(float Depth, int First)>(triangles.Length / 6);
        for (int i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = vertices[triangles[i]].Place, b = vertices[triangles[i + 1]].Place, c = vertices[triangles[i + 2]].Place;
            var normal = Vector3.Cross(c - a, b - a);
            if (Vector3.Dot(normal, toEye) <= away * normal.Length()) continue;
            // By its farthest vertex: else a large floor would come before what stands on it.
            float nearness = MathF.Min(Vector3.Dot(a, toEye), MathF.Min(Vector3.Dot(b, toEye), Vector3.Dot(c, toEye)));
            seen.Add((-nearness, i));
        }
        seen.Sort(static (x, y) => x.Depth.CompareTo(y.Depth));
        var sorted = new int[seen.Count * 3];
        for (int i = 0; i < seen.Count; i++) triangles.Slice(seen[i].First, 3).CopyTo(sorted.AsSpan(i * 3));
        return sorted;
    }
}
