using System.Numerics;
using Content.Ui.Kit;

namespace Content.Story;

/// <summary>What lies behind the scenes of a story. Each fills its panel, however large that is.</summary>
static class Backdrops
{
    /// <param name="far">The hills at the back.</param>
    /// <param name="near">The ground that all stand on.</param>
    /// <param name="height">How far up the ground goes.</param>
    public static SceneObject Outdoors(uint top, uint bottom, uint far, uint near, float height = 130)
    {
        uint cloud = Palette.Mix(Palette.Mix(top, bottom, 0.5f), Palette.White, 0.45f);
        return Plain(top, bottom).Holding(
            Round(0.78f, 1, -20, -110, 150, 150, 0xFFF3C8, 0xFFDFA0), Cloud(0.16f, -90, 240, cloud), Cloud(0.54f, -60, 190, cloud),
                Cloud(0.95f, -190, 260, cloud),
            Hill(0.14f, height + 80, 900, far, 0.24f), Hill(0.92f, height + 60, 1100, far, 0.12f), Hill(0.5f, height, 6000, near, 0.2f));
    }

    /// <summary>A wall and a floor, for what is seen from near by.</summary>
    public static SceneObject Indoors(uint wall, uint floor, uint beam) => Plain(Palette.Mix(wall, 0x40204A, 0.16f), wall).Holding(
        Board(0.18f, wall, beam), Board(0.82f, wall, beam),
        Lying(170, 0, floor, Palette.Mix(floor, 0x40204A, 0.18f)), Lying(28, 166, Palette.Mix(beam, Palette.White, 0.2f), beam));

    /// <summary>Quiet colour with a pool of light, for a whole room that stands there like a toy.</summary>
    public static SceneObject Table(uint top, uint bottom) => Plain(top, bottom)
        .Holding(SceneObject.Ui("light").With(new Glow { Color = Color.Of(0xFFF4D8, 0.75f), Radius = 450 }).At(0.5f, 0, 0, 230, 0, 0));

    static SceneObject Plain(uint top, uint bottom) =>
        SceneObject.Ui("backdrop").With(new Panel { Style = Plates.Wash(top, bottom) });

    static SceneObject Round(float anchorX, float anchorY, float x, float y, float width, float height, uint top, uint bottom) =>
        SceneObject.Ui("round").With(new Panel { Style = new() { Radius = MathF.Min(width, height) / 2, Top = Color.Of(top), Bottom = Color.Of(bottom) } })
            .At(anchorX, anchorY, x, y, width, height);

    /// <summary>The top of a large ball.</summary>
    static SceneObject Hill(float x, float top, float size, uint colour, float light) =>
        Round(x, 0, 0, top - size / 2, size, size, Palette.Mix(colour, Palette.White, light), Palette.Mix(colour, 0x203050, 0.2f));

    static SceneObject Cloud(float x, float y, float width, uint colour) => Round(x, 1, 0, y, width, width * 0.28f, colour, colour)
        .Holding(Round(0.5f, 0.5f, -width * 0.05f, width * 0.12f, width * 0.46f, width * 0.38f, colour, colour));

    static SceneObject Board(float x, uint wall, uint beam)
    {
        var board = SceneObject.Ui("beam").With(new Panel { Style = Plates.Wash(beam, Palette.Mix(beam, wall, 0.2f)) });
        var place = board.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.SizeDelta) = (new(x, 0), new(x, 1), new(34, 0));
        return board;
    }

    static SceneObject Lying(float height, float from, uint top, uint bottom)
    {
        var strip = SceneObject.Ui("floor").With(new Panel { Style = Plates.Wash(top, bottom) });
        var place = strip.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 0), new(1, 0), new(0.5f, 0));
        (place.AnchoredPosition, place.SizeDelta) = (new(0, from), new(0, height));
        return strip;
    }

    sealed class Glow : Graphic
    {
        const int Steps = 28;

        public float Radius { get; init; }

        protected override void Paint(IUiPainter painter)
        {
            float breath = Radius * (1 + 0.03f * MathF.Sin((float)(EngineTime.Now % 6) / 6 * MathF.Tau * 3));
            Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[Steps * 3];
            for (int i = 0; i < Steps; i++)
            {
                corners[i * 3] = (Vector2.Zero, Color);
                corners[i * 3 + 1] = (At(i), Color.WithAlpha(0));
                corners[i * 3 + 2] = (At(i + 1), Color.WithAlpha(0));
            }
            painter.Triangles(corners);

            Vector2 At(int step)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * step / Steps);
                return breath * new Vector2(cos, sin);
            }
        }
    }
}
