using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Writing that lies or stands in the world.</summary>
sealed class WorldText(GlyphAtlas glyphs)
{
    const int MaxVertices = 4096;

    const string Vertex = """
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec2 texture0; layout(location=2) in vec4 colour; layout(location=3) in float edge;
        uniform mat4 toScreen; out vec2 u; out vec4 paint; out float inner;
        void main() { u = texture0; paint = colour; inner = edge; gl_Position = toScreen * vec4(place, 1.0); }
        """;

    const string Pixel = """
        #version 330
        in vec2 u; in vec4 paint; in float inner; uniform sampler2D letters; out vec4 result;
        void main()
        {
            float field = texture(letters, u).r, soft = max(fwidth(field) * 0.7, 0.004);
            result = paint * smoothstep(inner - soft, inner + soft, field);
        }
        """;

    readonly GpuProgram _program = new(Vertex, Pixel);
    readonly Dictionary<(string, TextAlign), TextLayout> _layouts = [];
    readonly VertexStream<GlyphVertex> _vertices = new(
        MaxVertices, new GpuField(0, 3, false, 0), new GpuField(1, 2, false, 12), new GpuField(2, 4, false, 20), new GpuField(3, 1, false, 36));

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct GlyphVertex(Vector3 Place, Vector2 Texture, Vector4 Colour, float Edge);

    public void Draw(List<WorldLabel> labels, in Matrix4x4 toScreen)
    {
        _program.Use().Set("toScreen", toScreen).Bind("letters", 0, glyphs.Texture);
        foreach (var label in labels)
        {
            if (label.Text.Length == 0) continue;
            if (!_layouts.TryGetValue((label.Text, TextAlign.Center), out var layout))
            {
                if (_layouts.Count > 500) _layouts.Clear();
                _layouts[(label.Text, TextAlign.Center)] = layout = new(label.Text, 1);
            }
            if (label.Outline > 0) Add(label, layout, label.OutlineColor, 0.5f - label.Outline / GlyphField.Range);
            Add(label, layout, label.Color, 0.5f);
        }
        _vertices.Draw();
    }

    void Add(WorldLabel label, TextLayout layout, Engine.Color color, float edge)
    {
        var toWorld = label.Transform.ToWorld;
        float size = label.Size;
        var start = new Vector2(-layout.Size.X / 2, layout.Size.Y / 2 + Typeface.CapitalMiddle - 0.5f);
        foreach (var piece in layout.Pieces)
        {
            var glyph = glyphs[piece.Letter];
            if (glyph.Line.Width <= 0) continue;
            if (!_vertices.HasRoomFor(6)) _vertices.Draw();
            var paint = new Vector4(color.R, color.G, color.B, 1) * color.A;
            Vector2 corner = start + piece.Place + new Vector2(glyph.Line.X, -glyph.Line.Y), size2 = glyph.Line.Size;
            Put(0, 0); Put(1, 0); Put(1, 1); Put(0, 0); Put(1, 1); Put(0, 1);

            void Put(int right, int down) => _vertices.Add(new(
                Vector3.Transform(new Vector3(corner + size2 * new Vector2(right, -down), 0) * size, toWorld),
                glyph.Texture.Min + glyph.Texture.Size * new Vector2(right, down), paint, edge));
        }
    }
}
