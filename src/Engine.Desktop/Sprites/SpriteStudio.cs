using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Photographs models for the interface: from the front, a little from above, in even light, at double size and then halved, so that their edges
/// are smooth.
/// </summary>
sealed class SpriteStudio : IDisposable
{
    const int Gap = 2, LargestOnPage = 512;

    /// <summary>Two of the largest fit side by side.</summary>
    const int PageSize = 2 * (LargestOnPage + Gap);

    /// <summary>Frames without a picture after which the film is freed.</summary>
    const int FilmLasts = 60;

    const string Vertex = """
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec3 normal; layout(location=2) in vec4 colour; layout(location=3) in vec4 look;
        uniform mat4 toScreen; out vec3 n; out vec3 paint; out vec2 shine;
        void main() { n = normal; paint = colour.rgb * colour.rgb; shine = look.xy * 2.0; gl_Position = toScreen * vec4(place, 1.0); }
        """;

    const string Pixel = """
        #version 330
        in vec3 n; in vec3 paint; in vec2 shine; uniform vec3 toEye; out vec4 result;
        const vec3 toSun = normalize(vec3(-0.45, 0.85, -0.75)), sun = vec3(0.94, 0.86, 0.75), sky = vec3(0.56, 0.54, 0.61), ground = vec3(0.50, 0.40, 0.39);
        void main()
        {
            vec3 m = normalize(n), halfway = normalize(toEye + toSun);
            vec3 ambient = mix(ground, sky, m.y * 0.5 + 0.5) + vec3(0.44, 0.36, 0.28) * max(dot(m, vec3(0.66, 0.28, -0.70)), 0.0);
            float facing = clamp((dot(m, toSun) + 0.18) / 1.18, 0.0, 1.0), glance = max(dot(m, halfway), 0.0);
            float edge = 1.0 - max(dot(m, toEye), 0.0), rim = edge * edge * edge * (0.10 + 0.25 * shine.x) * max(m.y * 0.5 + 0.5, 0.0);
            vec3 light = paint * (ambient + shine.y) + rim * sky + sun * shine.x * 0.10 * pow(glance, 8.0)
                + sun * (paint * facing + shine.x * 0.9 * pow(glance, 60.0));
            vec3 over = max(light - 0.7, 0.0);
            light = min(light, 0.7) + over / (1.0 + over * 3.0);
            light = mix(vec3(dot(light, vec3(0.25, 0.6, 0.15))), light, 1.10);
            result = vec4(sqrt(max(light, 0.0)), 1.0);
        }
        """;

    static readonly Quaternion Turn =
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(-14)) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(22));

    /// <summary>The picture over its own soft shadow, which keeps white things apart from paper.</summary>
    const string PrintPixel = """
        #version 330
        in vec2 u; uniform sampler2D picture; out vec4 result;
        void main()
        {
            vec4 face = texture(picture, u);
            float shade = texture(picture, u + vec2(0.0, 0.045)).a * 0.27;
            result = face + vec4(vec3(0.20, 0.07, 0.18) * shade, shade) * (1.0 - face.a);
        }
        """;

    readonly GpuProgram _photograph = new(Vertex, Pixel), _print = new(FullScreen.Vertex, PrintPixel);
    readonly FullScreen _screen = new();
    readonly List<GpuTarget> _pages = [];
    GpuTarget? _page, _film;
    int _x, _y, _rowHeight;
    int _idleFrames;

    /// <summary>The models are made on all cores; meanwhile the first ones are photographed.</summary>
    public void Take(IReadOnlyList<SpriteModel> orders)
    {
        var made = orders.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(order => (order, order.Make()));
        foreach (var (order, model) in made)
            Take(order, model);
    }

    /// <summary>Called in every frame: frees the film once no more pictures are taken.</summary>
    public void TidyUp()
    {
        if (++_idleFrames > FilmLasts) DropFilm();
    }

    void DropFilm()
    {
        _film?.Dispose();
        _film = null;
    }

    void Take(SpriteModel order, Model model)
    {
        _idleFrames = 0;
        int size = order.Pixels;
        var (page, x, y) = size > LargestOnPage ? (NewPage(size), 0, 0) : PlaceFor(size);
        if (_film?.Width != size * 2)
        {
            _film?.Dispose();
            _film = new(size * 2, size * 2, depth: GpuDepth.Hidden);
        }
        _film.Begin();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Clear();
        _photograph.Use().Set("toScreen", Frame(model, order.Fill)).Set("toEye", -Vector3.Transform(Vector3.UnitZ, Turn));
        using (var mesh = MovingMeshes.Make(model)) mesh.Draw();

        page.Begin();
        Rlgl.Viewport(x, y, size, size);
        Rlgl.DisableDepthTest();
        _print.Use().Bind("picture", 0, _film.Colour);
        _screen.Draw();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Rlgl.EnableColorBlend();

        order.Sprite.Place = new(x / (float)page.Width, y / (float)page.Height, size / (float)page.Width, size / (float)page.Height);
        order.Sprite.Texture = page.Colour;
    }

    /// <summary>Looks at every vertex through the camera's eyes, so that the model fills the frame exactly.</summary>
    static Matrix4x4 Frame(Model model, float fill)
    {
        var toView = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Turn));
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var vertex in model.Vertices)
        {
            var p = Vector3.Transform(vertex.Position, toView);
            (low, high) = (Vector3.Min(low, p), Vector3.Max(high, p));
        }
        float half = MathF.Max(high.X - low.X, high.Y - low.Y) * 0.53f / fill, depth = MathF.Max(high.Z - low.Z, 0.01f);
        var middle = (low + high) / 2;
        // A little above the middle: below it there has to be room for the shadow.
        return toView * Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateScale(1 / half, 1 / half, 1.8f / depth)
            * Matrix4x4.CreateTranslation(0, 0.035f, 0);
    }

    (GpuTarget Page, int X, int Y) PlaceFor(int size)
    {
        if (_page is not null && _x + size > PageSize) (_x, _y, _rowHeight) = (0, _y + _rowHeight + Gap, 0);
        if (_page is null || _y + size > PageSize) (_page, _x, _y, _rowHeight) = (NewPage(PageSize), 0, 0, 0);
        int x = _x;
        _x += size + Gap;
        _rowHeight = Math.Max(_rowHeight, size);
        return (_page, x, _y);
    }

    GpuTarget NewPage(int size)
    {
        var page = new GpuTarget(size, size, depth: GpuDepth.None);
        _pages.Add(page);
        page.Begin();
        Clear();
        Rlgl.DisableFramebuffer();
        return page;
    }

    public void Forget()
    {
        DropFilm();
        _pages.ForEach(page => page.Dispose());
        _pages.Clear();
        _page = null;
    }

    static void Clear()
    {
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose() => Forget();
}
