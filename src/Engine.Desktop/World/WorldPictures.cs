using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Sprites that stand in the world.</summary>
sealed class WorldPictures
{
    const int MaxPictures = 256;

    const string Vertex = """
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec2 texture0; layout(location=2) in vec4 colour;
        uniform mat4 toScreen; out vec2 u; out vec4 tint;
        void main() { u = texture0; tint = colour; gl_Position = toScreen * vec4(place, 1.0); }
        """;

    const string Pixel = """
        #version 330
        in vec2 u; in vec4 tint; uniform sampler2D picture; out vec4 result;
        void main() { result = texture(picture, u) * tint; }
        """;

    readonly GpuProgram _program = new(Vertex, Pixel);
    readonly VertexStream<PictureVertex> _vertices = new(
        MaxPictures * 6, new GpuField(0, 3, false, 0), new GpuField(1, 2, false, 12), new GpuField(2, 4, false, 20));

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct PictureVertex(Vector3 Place, Vector2 Texture, Vector4 Colour);

    /// <summary>In the order in which they come: the later ones cover the earlier.</summary>
    public void Draw(List<WorldPicture> pictures, in Matrix4x4 toScreen)
    {
        _program.Use().Set("toScreen", toScreen);
        uint texture = 0;
        foreach (var picture in pictures)
        {
            if (picture.Sprite is not { Texture: uint page } sprite) continue;
            if (page != texture || !_vertices.HasRoomFor(6)) _vertices.Draw();
            if (page != texture) _program.Bind("picture", 0, texture = page);
            var toWorld = picture.Transform.ToWorld;
            var paint = new Vector4(picture.Color.R, picture.Color.G, picture.Color.B, 1) * picture.Color.A;
            for (int i = 0; i < 6; i++)
            {
                var at = new Vector2(i is 1 or 2 or 4 ? 1 : 0, i is 2 or 4 or 5 ? 1 : 0);
                _vertices.Add(new(
                    Vector3.Transform(new Vector3(at - new Vector2(0.5f), 0) * picture.Size, toWorld), sprite.Place.Min + at * sprite.Place.Size, paint));
            }
        }
        _vertices.Draw();
    }
}
