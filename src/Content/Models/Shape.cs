using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Content.Models;

/// <summary>
/// Triangles with a colour, gloss and glow at each vertex. A thing is built by making simple forms (<see cref="Forms"/>), placing and painting
/// them with chained calls, and joining them. Every maker stands its shape on the ground (y = 0), centred in x and z. Front is -z.
/// </summary>
public sealed class Shape
{
    readonly List<ModelVertex> _vertices = [];
    readonly List<int> _triangles = [];

    Span<ModelVertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public int VertexCount => _vertices.Count;

    public Shape Add(params IEnumerable<Shape> parts)
    {
        // Most callers make the parts while they are enumerated, which must happen only once.
        Shape[] made = [.. parts];
        _vertices.EnsureCapacity(_vertices.Count + made.Sum(static part => part._vertices.Count));
        _triangles.EnsureCapacity(_triangles.Count + made.Sum(static part => part._triangles.Count));
        foreach (var part in made)
        {
            int first = _vertices.Count;
            _vertices.AddRange(part._vertices);
            foreach (int vertex in part._triangles) _triangles.Add(first + vertex);
        }
        return this;
    }

    /// <summary>Placing and painting change a shape: take a copy to use it twice.</summary>
    public Shape Copy() => new Shape().Add(this);

    /// <summary>The finished model. Vertices that several triangles share are stored once.</summary>
    public Model ToModel()
    {
        var vertices = new OrderedDictionary<ModelVertex, bool>(_vertices.Count); // only the keys matter
        int?[] places = new int?[_vertices.Count];
        int[] triangles = [.. _triangles.Select(vertex => places[vertex] ??= Place(_vertices[vertex]))];
        return new([.. vertices.Keys], triangles);

        int Place(ModelVertex vertex)
        {
            vertices.TryAdd(vertex, true, out int place);
            return place;
        }
    }

    public (Vector3 Low, Vector3 High) Bounds() => Model.BoundsOf(Vertices);

    // ---- placing -------------------------------------------------------------------------

    public Shape At(float x, float y, float z) => At(new(x, y, z));

    public Shape At(Vector3 place)
    {
        foreach (ref var v in Vertices) v = v with { Position = v.Position + place };
        return this;
    }

    /// <summary>Turns about the upright axis, in degrees; +90 takes +z to +x.</summary>
    public Shape Turn(float degrees) => Transform(Matrix4x4.CreateRotationY(float.DegreesToRadians(degrees)));

    /// <summary>Tips the top towards the viewer (-z) for positive degrees.</summary>
    public Shape Tip(float degrees) => Transform(Matrix4x4.CreateRotationX(-float.DegreesToRadians(degrees)));

    /// <summary>Leans the top to the right (+x) for positive degrees.</summary>
    public Shape Lean(float degrees) => Transform(Matrix4x4.CreateRotationZ(-float.DegreesToRadians(degrees)));

    public Shape Scale(float all) => Scale(all, all, all);
    public Shape Scale(float x, float y, float z) => Transform(Matrix4x4.CreateScale(x, y, z));

    // Most models are made right after the start, before the runtime would get to optimising this.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Shape Transform(Matrix4x4 matrix)
    {
        Matrix4x4.Invert(matrix, out var inverse);
        var forNormals = Matrix4x4.Transpose(inverse);
        foreach (ref var v in Vertices)
            v = v with { Position = Vector3.Transform(v.Position, matrix), Normal = Vector3.Normalize(Vector3.TransformNormal(v.Normal, forNormals)) };
        if (matrix.GetDeterminant() < 0)
            for (int i = 0; i < _triangles.Count; i += 3) (_triangles[i], _triangles[i + 1]) = (_triangles[i + 1], _triangles[i]);
        return this;
    }

    /// <summary>Moves every point by a function (bend, taper, twist, wobble); normals follow.</summary>
    public Shape Warp(Func<Vector3, Vector3> move)
    {
        const float step = 0.002f;
        foreach (ref var v in Vertices)
        {
            var side = Vector3.Normalize(Vector3.Cross(v.Normal, MathF.Abs(v.Normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
            var up = Vector3.Cross(v.Normal, side);
            var place = move(v.Position);
            var normal = Vector3.Cross(move(v.Position + side * step) - place, move(v.Position + up * step) - place);
            v = v with { Position = place, Normal = normal.LengthSquared() > 1e-14f ? Vector3.Normalize(normal) : v.Normal };
        }
        return this;
    }

    // ---- painting ------------------------------------------------------------------------

    public Shape Paint(uint colour, float gloss = 0.25f, float glow = 0) => Fade(colour, colour, gloss, glow);

    /// <summary>Colour runs from the lowest to the highest point of the shape.</summary>
    public Shape Fade(uint bottom, uint top, float gloss = 0.25f, float glow = 0)
    {
        var (low, high) = Bounds();
        Vector3 a = Palette.Rgb(bottom), b = Palette.Rgb(top);
        foreach (ref var v in Vertices)
            v = v with { Colour = Vector3.Lerp(a, b, (v.Position.Y - low.Y) / MathF.Max(high.Y - low.Y, 1e-4f)), Gloss = gloss, Glow = glow };
        return this;
    }

    /// <summary>A fade that starts with a darker tone of the same colour at the foot. It makes a thing look heavier.</summary>
    public Shape Weigh(uint colour, float gloss = 0.25f, float share = 0.3f) => Fade(Palette.Mix(colour, 0x50204A, share), colour, gloss);

    /// <summary>Paints by place: spots, checks, frosting that follows the form. Gloss and glow stay.</summary>
    public Shape PaintBy(Func<Vector3, uint> colourAt)
    {
        foreach (ref var v in Vertices) v = v with { Colour = Palette.Rgb(colourAt(v.Position)) };
        return this;
    }

    /// <summary>Crisp sectors around the upright axis, in turn in these colours.</summary>
    public Shape PaintSectors(int count, float gloss, params uint[] colours)
    {
        var vertices = _triangles.ConvertAll(index => _vertices[index]);
        _vertices.Clear();
        for (int i = 0; i < vertices.Count; i += 3)
        {
            // Each triangle gets vertices and one colour of its own, by its middle: shared vertices would blur.
            var middle = vertices[i].Position + vertices[i + 1].Position + vertices[i + 2].Position;
            int sector = (int)((MathF.Atan2(middle.Z, middle.X) / MathF.Tau + 1) % 1 * count);
            for (int k = i; k < i + 3; k++)
            {
                _triangles[k] = k;
                _vertices.Add(vertices[k] with { Colour = Palette.Rgb(colours[sector % colours.Length]), Gloss = gloss });
            }
        }
        return this;
    }

    /// <summary>Mixes the whole shape towards one colour: dust on broken furniture, frost, dimming.</summary>
    public Shape Tint(uint colour, float share)
    {
        foreach (ref var v in Vertices)
            v = v with { Colour = Vector3.Lerp(v.Colour, Palette.Rgb(colour), share), Gloss = v.Gloss * (1 - share), Glow = v.Glow * (1 - share) };
        return this;
    }

    // ---- building triangles --------------------------------------------------------------

    internal int Point(Vector3 position, Vector3 normal)
    {
        _vertices.Add(new(position, normal, Vector3.One, 0.25f, 0));
        return _vertices.Count - 1;
    }

    /// <summary>The vertices may come in any order: the normals tell which side is outside.</summary>
    internal void Triangle(int a, int b, int c)
    {
        ModelVertex first = _vertices[a], second = _vertices[b], third = _vertices[c];
        var face = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        if (face.LengthSquared() < 1e-16f) return;
        if (Vector3.Dot(face, first.Normal + second.Normal + third.Normal) > 0) (b, c) = (c, b);
        _triangles.Add(a);
        _triangles.Add(b);
        _triangles.Add(c);
    }

    internal void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>Joins rows of equally many points with quads.</summary>
    internal void Skin(int first, int rows, int perRow)
    {
        for (int row = 0; row < rows - 1; row++)
            for (int i = 0; i < perRow - 1; i++)
            {
                int a = first + row * perRow + i, b = a + perRow;
                Quad(a, b, b + 1, a + 1);
            }
    }
}
