namespace Engine.Desktop;

/// <summary>One program for each kind of element: without a graphics card that is faster than one program for all.</summary>
static class UiShaders
{
    const string Vertex = """
        #version 330
        layout(location=0) in vec2 place; layout(location=1) in vec2 at; layout(location=2) in vec4 shape; layout(location=3) in vec2 more;
        layout(location=4) in vec4 colour0; layout(location=5) in vec4 colour1; layout(location=6) in vec4 colour2;
        uniform vec2 corner; uniform vec2 size;
        out vec2 u; flat out vec4 form; flat out vec2 extra; flat out vec4 first; flat out vec4 second; flat out vec4 third;
        void main()
        {
            u = at; form = shape; extra = more; first = colour0; second = colour1; third = colour2;
            gl_Position = vec4((corner + place) / size * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    /// <summary>Besides <c>u</c>, only the place in a mask and the colour of triangles change from pixel to pixel.</summary>
    public static string VertexFor(string pixel) =>
        pixel == Masked ? Vertex.Replace("flat out vec2 extra", "out vec2 extra")
        : pixel == Plain ? Vertex.Replace("flat out vec4 first", "out vec4 first")
        : Vertex;

    const string Inputs = """
        #version 330
        in vec2 u; flat in vec4 form; flat in vec2 extra; flat in vec4 first; flat in vec4 second; flat in vec4 third;
        out vec4 result;
        float box(vec2 p, vec2 reach, float r) { vec2 q = abs(p) - reach + r; return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - r; }
        """;

    /// <summary>u: from the middle, y up; form: half width, half height, radius, rim; extra: pixels per unit, gloss.</summary>
    public const string Plate = Inputs + """

        void main()
        {
            float d = box(u, form.xy, form.z);
            float edge = clamp(0.5 - d * extra.x, 0.0, 1.0), inner = form.w > 0.0 ? clamp(0.5 - (d + form.w) * extra.x, 0.0, 1.0) : 1.0;
            float y = clamp(0.5 - u.y / form.y * 0.5, 0.0, 1.0);
            vec4 face = mix(first, second, y);
            if (extra.y > 0.0)
            {
                // light from above: a bright brow under the upper rim that fades out towards the middle
                float brow = clamp(0.5 - box(u + vec2(0.0, form.w + 2.0), form.xy - form.w - 5.0, max(form.z - form.w - 5.0, 0.0)) * extra.x, 0.0, 1.0);
                face.rgb += extra.y * brow * 0.22 * (1.0 - smoothstep(0.0, 0.42, y)) * face.a;
            }
            result = mix(third, face, inner) * edge;
        }
        """;

    /// <summary>form.w: how far the shadow reaches.</summary>
    public const string Shadow = Inputs + """

        void main()
        {
            float e = clamp(0.5 - box(u, form.xy, form.z) / form.w * 0.5, 0.0, 1.0);
            result = first * (e * e * (3.0 - 2.0 * e));
        }
        """;

    /// <summary>form: radius, thickness, share of the circle.</summary>
    public const string Ring = Inputs + """

        void main()
        {
            float d = abs(length(u) - form.x + form.y * 0.5) - form.y * 0.5, edge = clamp(0.5 - d * extra.x, 0.0, 1.0);
            float turn = atan(u.x, u.y) / 6.2831853;
            if (form.z < 1.0 && fract(turn + 1.0) > form.z) edge = 0.0;
            result = mix(second, first, clamp(u.y / form.x * 0.5 + 0.5, 0.0, 1.0)) * edge;
        }
        """;

    /// <summary>Four reads where a picture is drawn smaller than it was taken: one would skip details, and they would flicker.</summary>
    public const string Picture = Inputs + """

        uniform sampler2D picture;
        void main()
        {
            vec2 right = dFdx(u), up = dFdy(u);
            float shrunk = length(right) * float(textureSize(picture, 0).x);
            float reach = 0.25 * clamp(shrunk - 1.0, 0.0, 1.0);
            right *= reach;
            up *= reach;
            result = (texture(picture, u + right + up) + texture(picture, u + right - up) + texture(picture, u - right + up) + texture(picture, u - right - up))
                * 0.25 * first;
        }
        """;

    /// <summary>form.x: where the letter ends in the field; extra.x: steepness of its edge.</summary>
    public const string Letter = Inputs + """

        uniform sampler2D letters;
        void main() { result = first * clamp((texture(letters, u).r - form.x) * extra.x + 0.5, 0.0, 1.0); }
        """;

    public static readonly string Plain = Inputs.Replace("flat in vec4 first", "in vec4 first") + """

        void main() { result = first; }
        """;

    /// <summary>form: the mask's place in its texture; extra: where this pixel lies there.</summary>
    public static readonly string Masked = Inputs.Replace("flat in vec2 extra", "in vec2 extra") + """

        uniform sampler2D picture; uniform sampler2D mask;
        void main()
        {
            bool covered = all(greaterThanEqual(extra, form.xy)) && all(lessThanEqual(extra, form.zw));
            result = texture(picture, u) * first * (covered ? 1.0 - texture(mask, extra).a : 1.0);
        }
        """;
}
