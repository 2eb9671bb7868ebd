using System.Globalization;

namespace Engine.Desktop;

/// <summary>Light on solid things. Worked out per vertex; a pixel only reads the sun's shadow and the contact shade.</summary>
static class WorldShaders
{
    /// <summary>The light of one vertex: <see cref="VertexLight"/> does the same for what stands still.</summary>
    const string Sums = """
        uniform vec3 sunDirection; uniform vec3 sun; uniform vec3 sky; uniform vec3 ground; uniform vec3 toEye;

        void sums(vec3 n, vec3 colour, vec2 look, out vec3 shaded, out vec3 sunny)
        {
            vec3 paint = colour * colour; // light adds up in squares: close to a screen's 2.2, and cheap
            vec3 ambient = mix(ground, sky, n.y * 0.5 + 0.5);
            ambient += vec3(0.44, 0.36, 0.28) * max(dot(n, vec3(0.66, 0.28, -0.70)), 0.0); // a weak lamp beside the viewer opens up the shady sides
            float facing = clamp((dot(n, -sunDirection) + 0.18) / 1.18, 0.0, 1.0), glance = max(dot(n, normalize(toEye - sunDirection)), 0.0);
            float edge = 1.0 - max(dot(n, toEye), 0.0), rim = edge * edge * edge * (0.10 + 0.25 * look.x) * max(n.y * 0.5 + 0.5, 0.0);
            shaded = paint * (ambient + look.y) + rim * sky + sun * look.x * 0.10 * pow(glance, 8.0);
            sunny = sun * (paint * facing + look.x * 0.9 * pow(glance, 60.0));
        }
        """;

    /// <summary>What a pixel mixes: the colour in full shade, and what the sun adds to it.</summary>
    const string Places = """
        uniform mat4 toSun; uniform vec3 shadeCentre; uniform float shadeReach;
        out vec3 sunPlace; out vec3 shadePlace; out vec3 inShade; out vec3 fromSun;

        vec3 develop(vec3 light)
        {
            vec3 over = max(light - 0.7, 0.0);
            light = min(light, 0.7) + over / (1.0 + over * 3.0); // a soft shoulder keeps white from burning out
            return max(mix(vec3(dot(light, vec3(0.25, 0.6, 0.15))), light, 1.10), 0.0);
        }

        void finish(vec3 at, vec3 n, vec3 shaded, vec3 sunny)
        {
            inShade = develop(shaded);
            fromSun = develop(shaded + sunny) - inShade;
            sunPlace = (toSun * vec4(at + n * 0.05, 1.0)).xyz * 0.5 + 0.5;
            float height = at.y + 1.5 * (1.0 - max(n.y, 0.0)); // walls stand above the shade that furniture throws on the ground
            shadePlace = vec3(((at + n * 0.18 - shadeCentre).xz / shadeReach + 1.0) * 0.5, height);
        }
        """;

    public const string StillVertex = $$"""
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec4 normal; layout(location=2) in vec4 shaded; layout(location=3) in vec4 sunny;
        uniform mat4 toScreen;
        {{Places}}
        void main()
        {
            finish(place, normal.xyz * 2.0 - 1.0, shaded.rgb * shaded.rgb * 3.0, sunny.rgb * sunny.rgb * 3.0);
            gl_Position = toScreen * vec4(place, 1.0);
        }
        """;

    public const string MovingVertex = $$"""
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec3 normal; layout(location=2) in vec4 colour; layout(location=3) in vec4 look;
        uniform mat4 toScreen; uniform mat4 model; uniform mat4 lit; uniform vec4 tint;
        {{Sums}}
        {{Places}}
        void main()
        {
            vec4 at = model * vec4(place, 1.0);
            vec3 n = normalize(mat3(model) * normal);
            vec3 shaded, sunny;
            sums(n, colour.rgb * tint.rgb, look.xy * 2.0, shaded, sunny);
            finish((lit * vec4(place, 1.0)).xyz, n, shaded, sunny);
            gl_Position = toScreen * at;
        }
        """;

    public static readonly string Pixel = string.Create(CultureInfo.InvariantCulture, $$"""
        #version 330
        in vec3 sunPlace; in vec3 shadePlace; in vec3 inShade; in vec3 fromSun;
        uniform sampler2D shadowMap; uniform sampler2D contactShade;
        out vec4 result;
        void main()
        {
            float sunlight = clamp(texture(shadowMap, sunPlace.xy).r * exp(160.0 * (0.5015 - sunPlace.z)) * 1.6 - 0.6, 0.0, 1.0);
            vec2 around = texture(contactShade, shadePlace.xy).rg * {{ContactShade.Ceiling - ContactShade.Floor:0.00}}
                + {{ContactShade.Floor:0.00}} - shadePlace.z;
            float open = (1.0 - 0.42 * smoothstep(-0.02, 0.55, around.x)) * (1.0 - 0.34 * smoothstep(0.0, 2.0, around.y));
            result = vec4(sqrt(max(inShade * open + fromSun * sunlight * (0.65 + 0.35 * open), 0.0)), 1.0);
        }
        """);

    /// <summary>
    /// The flicker of lamps and flames. It is laid over the finished picture, which costs next to nothing: to get brighter they add some of their own
    /// colour again, to get darker they take away a little of all that is there.
    /// </summary>
    public const string FlickerVertex = """
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec4 normal; layout(location=2) in vec4 shaded;
        uniform mat4 toScreen; uniform float time; out vec4 change;
        void main()
        {
            float phase = dot(place, vec3(0.7, 1.1, 0.9));
            float wave = (sin(time * 5.3 + phase) + sin(time * 8.9 + phase * 1.7)) * 0.04 * normal.a;
            change = vec4(shaded.rgb * 1.73 * max(wave, 0.0), max(-wave, 0.0));
            gl_Position = toScreen * vec4(place, 1.0);
            gl_Position.z -= 0.0005 * gl_Position.w; // the picture's own depth would swallow it here and there
        }
        """;

    public const string FlickerPixel = """
        #version 330
        in vec4 change; out vec4 result;
        void main() { result = change; }
        """;

    public const string DepthVertex = """
        #version 330
        layout(location=0) in vec3 place; uniform mat4 toScreen;
        void main() { gl_Position = toScreen * vec4(place, 1.0); }
        """;

    public const string DepthPixel = """
        #version 330
        void main() { }
        """;

    /// <summary>Blurs exp(160 (depth - 0.5)) along one direction: reading it once gives a soft shadow.</summary>
    public const string SoftenPixel = """
        #version 330
        in vec2 u; uniform sampler2D source; uniform vec2 along; uniform float first;
        out vec4 result;
        void main()
        {
            float sum = 0.0;
            vec2 middle = u + first * 0.5 / vec2(textureSize(source, 0)); // the depths have twice as many pixels, and u lies between two of them
            for (int i = -3; i <= 3; i++)
            {
                float depth = texture(source, middle + along * float(i)).r;
                sum += (first > 0.5 ? exp(160.0 * (depth - 0.5)) : depth) / 7.0;
            }
            result = vec4(sum);
        }
        """;

    /// <summary>Round shadow below a thing: darkest in the middle, gone at the rim.</summary>
    public const string DiscVertex = """
        #version 330
        layout(location=0) in vec3 place; layout(location=1) in vec3 at;
        uniform mat4 toScreen; out vec3 u;
        void main() { u = at; gl_Position = toScreen * vec4(place, 1.0); }
        """;

    public const string DiscPixel = """
        #version 330
        in vec3 u; out vec4 result;
        void main()
        {
            float away = min(length(u.xy), 1.0), dark = (1.0 - away) * (1.0 - away) * (1.0 + 2.0 * away) * u.z;
            result = vec4(vec3(0.17, 0.06, 0.19) * dark, dark);
        }
        """;

    /// <summary>A sky with soft rings of light around its middle, where a room seen from afar stands.</summary>
    public const string BackdropPixel = """
        #version 330
        in vec2 u; uniform vec4 bottom; uniform vec4 top; uniform float aspect; out vec4 result;
        void main()
        {
            vec2 at = (u - 0.5) * vec2(aspect, 1.0);
            float away = length(at) * 6.0, ring = floor(away) + max(fract(away) * 33.0 - 32.0, 0.0), cloud = 0.0;
            if (aspect > 1.0)
            {
                // Wide windows have room for three clouds on each side, one above the other. Those on the right are lower and farther out.
                // One of which less than half would be seen is left out.
                at = vec2(abs(at.x), at.y) + vec2(-0.03, 0.08) * step(0.0, at.x);
                vec3 place = at.y > 0.14 ? vec3(0.52, 0.26, 33.0) : at.y > -0.14 ? vec3(0.7, 0.02, 38.0) : vec3(0.6, -0.29, 31.0);
                at = (at - place.xy) * place.z;
                vec2 body = vec2(max(abs(at.x) - 2.3, 0.0), at.y), puff = at - vec2(0.4, 0.8);
                cloud = step(place.x, aspect / 2.0) * clamp(max(1.0 - dot(body, body), 2.1 - dot(puff, puff)) * 12.0, 0.0, 1.0);
            }
            result = vec4(mix(bottom.rgb, top.rgb, u.y * u.y * (3.0 - 2.0 * u.y)) + 0.02 * max(5.0 - ring, 0.0) + 0.08 * cloud, 1.0);
        }
        """;

    /// <summary>Puts back a picture together with its depth, so that what moves can go behind what stands.</summary>
    public const string RestorePixel = """
        #version 330
        in vec2 u; uniform sampler2D picture; uniform sampler2D depths; uniform vec4 part; out vec4 result;
        void main() { vec2 at = part.xy + u * part.zw; result = texture(picture, at); gl_FragDepth = texture(depths, at).r; }
        """;

    /// <summary>Mixes a picture into what is there already.</summary>
    public const string MixPixel = """
        #version 330
        in vec2 u; uniform sampler2D picture; uniform float share; out vec4 result;
        void main() { result = vec4(texture(picture, u).rgb, 1.0) * share; }
        """;

    public const string CopyPixel = """
        #version 330
        in vec2 u; uniform sampler2D picture; out vec4 result;
        void main() { result = texture(picture, u); }
        """;
}
