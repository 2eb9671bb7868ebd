using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Collects the vertices of all canvases in one list, in order, and draws them in runs of one kind.</summary>
sealed unsafe class UiBatch
{
    const int MaxVertices = 65532;

    static readonly string[] Pixels =
        [UiShaders.Plate, UiShaders.Shadow, UiShaders.Ring, UiShaders.Picture, UiShaders.Letter, UiShaders.Plain, UiShaders.Masked];

    readonly GpuProgram[] _programs = [.. Pixels.Select(pixel => new GpuProgram(UiShaders.VertexFor(pixel), pixel))];
    readonly UiVertex[] _vertices = new UiVertex[MaxVertices];
    readonly List<(UiKind Kind, uint Texture, uint Mask, int First)> _runs = [];
    readonly uint _array, _buffer;
    int _count;
    Vector2 _corner, _size;

    public UiBatch()
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, MaxVertices * sizeof(UiVertex), true);
        GpuField.Describe<UiVertex>(UiVertex.Fields);
        var indices = new ushort[MaxVertices / 4 * 6];
        for (int quad = 0; quad < MaxVertices / 4; quad++)
            for (int i = 0; i < 6; i++) indices[quad * 6 + i] = (ushort)(quad * 4 + (i < 3 ? i : i == 3 ? 0 : i - 2));
        fixed (ushort* data = indices) Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <param name="corner">Where the screen's lower left lies in the window.</param>
    public void Begin(Vector2 corner, Vector2 window)
    {
        (_corner, _size) = (corner, window);
        Forget();
    }

    /// <summary>As quads: a polygon of more vertices becomes several, a triangle one with a doubled vertex.</summary>
    public void Add(UiKind kind, uint texture, uint mask, ReadOnlySpan<UiVertex> polygon)
    {
        for (int i = 1; i + 1 < polygon.Length; i += 2)
        {
            if (_count + 4 > MaxVertices)
            {
                End();
                Forget();
            }
            if (_runs.Count == 0 || _runs[^1].Kind != kind || _runs[^1].Texture != texture || _runs[^1].Mask != mask) _runs.Add((kind, texture, mask, _count));
            _vertices[_count++] = polygon[0];
            _vertices[_count++] = polygon[i];
            _vertices[_count++] = polygon[i + 1];
            _vertices[_count++] = polygon[Math.Min(i + 2, polygon.Length - 1)];
        }
    }

    public void End()
    {
        fixed (UiVertex* data = _vertices) Rlgl.UpdateVertexBuffer(_buffer, data, _count * sizeof(UiVertex), 0);
        Repeat();
    }

    /// <summary>Draws what was sent last.</summary>
    public void Repeat()
    {
        if (_count == 0) return;
        Rlgl.Viewport(0, 0, (int)_size.X, (int)_size.Y);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableVertexArray(_array);
        for (int i = 0; i < _runs.Count; i++)
        {
            var (kind, texture, mask, first) = _runs[i];
            int end = i + 1 < _runs.Count ? _runs[i + 1].First : _count;
            var program = _programs[(int)kind].Use().Set("corner", _corner).Set("size", _size);
            if (texture != 0) program.Bind(kind == UiKind.Letter ? "letters" : "picture", 0, texture);
            if (mask != 0) program.Bind("mask", 1, mask);
            Rlgl.DrawVertexArrayElements(first / 4 * 6, (end - first) / 4 * 6, null);
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    void Forget()
    {
        _runs.Clear();
        _count = 0;
    }
}
