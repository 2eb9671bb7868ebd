using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>The sweet shop around the field of the merge board: its wall with the awning, the counter, and the shelf under it.</summary>
static class ShopFront
{
    /// <summary>Height of the counter's top, on which the pay of the orders lies.</summary>
    public const float Counter = 44;

    /// <summary>The cloth below the counter ends this far above the field.</summary>
    const float Hem = 34;

    /// <summary>The contents of the shelf never get taller than this, so that they stay near the field.</summary>
    const float HighestShelf = 560;

    /// <param name="area">The part of the screen that is left to the field.</param>
    /// <param name="height">Of wall and counter under the awning. Where there is more room, a cloth hangs down from the counter.</param>
    /// <param name="customers">They stand behind the counter and in front of the wall.</param>
    public static SceneObject Wall(RectTransform area, float height, params ReadOnlySpan<SceneObject?> customers)
    {
        var held = Held(out var place);
        held.Holding(
            Hanging(0xF79DB8, 0xFFB9CC, Counter, () => ((RectTransform)place.Parent!).Size.Y - place.Size.Y - Hem).At(0.5f, 0, 0, 0, 0, 0),
            Board().At(0.5f, 0, 0, Counter / 2, 0, Counter)).Holding(customers);
        return Ground("wall", area, isAbove: true, 0xB9A2EC, 0xE0BFEF, place, height).Holding(
            Pattern(), held, Hanging(0x8572D3, 0x9E84E3, 100, static () => 152).At(0.5f, 1, 0, 0, 0, 0));
    }

    public static SceneObject Shelf(RectTransform area, params ReadOnlySpan<SceneObject?> things)
    {
        var held = Held(out var place).Holding(things);
        return Ground("shelf", area, isAbove: false, 0xD9B4EA, 0xF6BCCB, place, HighestShelf).Holding(Pattern(), Board().At(0.5f, 1, 0, -9, 0, 18), held);
    }

    /// <summary>Beside the field, in wide windows.</summary>
    /// <param name="way">-1 for the left, 1 for the right.</param>
    public static SceneObject Side(RectTransform area, int way) => SceneObject.Ui("side").With(new SideWall { Area = area, Way = way }).At(0, 0, 0, 0);

    static SceneObject Held(out RectTransform place)
    {
        var held = SceneObject.Ui("things");
        place = held.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        return held;
    }

    static SceneObject Ground(string name, RectTransform area, bool isAbove, uint top, uint bottom, RectTransform things, float highest)
    {
        var paint = Plates.Wash(top, bottom) with { Shadow = 0.5f, ShadowDrop = isAbove ? 14 : -4 };
        var ground = SceneObject.Ui(name).With(
            new Panel { Style = paint, IsPointerTarget = true, GoesBeyondScreen = true },
            new BesideField { Area = area, Things = things, Highest = highest });
        float edge = isAbove ? 1 : 0;
        var place = ground.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, edge), new(1, edge), new(0.5f, edge));
        return ground;
    }

    /// <summary>As wide as any window.</summary>
    static SceneObject Board() => SceneObject.Ui("board").With(new Plank { GoesBeyondScreen = true });

    /// <param name="above">How far the cloth goes on above its place, out of sight.</param>
    static SceneObject Hanging(uint dark, uint light, float above, Func<float> length) =>
        SceneObject.Ui("cloth").With(new Cloth(dark, light, above, length) { GoesBeyondScreen = true });

    static SceneObject Pattern() => SceneObject.Ui("dots").With(new Dots()).Filling();

    /// <summary>The wall beside the field, between its parts above and below.</summary>
    sealed class SideWall : Graphic
    {
        /// <summary>Leaves the rim of the field visible.</summary>
        const float Rim = 22;

        static readonly PlateStyle Paper = Plates.Wash(0xE0BFEF, 0xD9B4EA) with { Rim = Color.Of(0xFFF1DC), RimWidth = 8, Shadow = 0.4f };

        readonly Sprite? _shelves = EngineHost.Current.Sprites.Find("shop_shelves");

        public SideWall() => GoesBeyondScreen = true;

        public required RectTransform Area { get; init; }
        public required int Way { get; init; }

        protected override void Paint(IUiPainter painter)
        {
            // The wall is larger than its place, so that its rim is only seen beside the field.
            const float hidden = 20;
            float inner = BesideField.FieldWidth(Area) / 2 + Rim, width = Canvas.WindowSize.X / 2 - inner, height = BesideField.FieldHeight(Area);
            if (width <= 0) return;
            Rect wall = new(Way > 0 ? inner : -inner - width - hidden, -height / 2 - hidden, width + hidden, height + 2 * hidden);
            painter.Plate(wall, Paper, Color);
            Dots.Paint(painter, new(wall.X + (Way > 0 ? 1 : 0) * Paper.RimWidth, wall.Y, wall.Width - Paper.RimWidth, wall.Height), Color);
            float size = MathF.Min(width, height) - 200;
            if (size < 200 || _shelves is null) return;
            // Pale, so that the field stays the brightest.
            painter.Picture(new(Way * (inner + width / 2) - size / 2, -size / 2, size, size), _shelves, Color.WithAlpha(0.75f * Color.A));
        }
    }

    sealed class Plank : Graphic
    {
        static readonly PlateStyle Wood = Plates.Wash(0xF2C58E, 0xC98850) with { Radius = 10, Rim = Color.Of(0xFFE3BC), RimWidth = 4, Shadow = 0.35f };

        protected override void Paint(IUiPainter painter)
        {
            float width = Canvas.WindowSize.X + 60, height = RectTransform!.Rect.Height;
            painter.Plate(new(-width / 2, -height / 2, width, height), Wood, Color);
        }
    }

    /// <summary>Stripes with round ends that hang down from its place.</summary>
    sealed class Cloth(uint dark, uint light, float above, Func<float> length) : Graphic
    {
        const float Stripe = 90;

        readonly PlateStyle[] _stripes = [Of(dark), Of(light)];

        protected override void Paint(IUiPainter painter)
        {
            float drop = length();
            if (drop < Stripe / 2) return;
            int half = (int)MathF.Ceiling(Canvas.WindowSize.X / 2 / Stripe);
            for (int i = -half - 1; i <= half; i++) painter.Plate(new(i * Stripe, -drop, Stripe + 1, drop + above), _stripes[i & 1], Color);
        }

        static PlateStyle Of(uint colour) =>
            Plates.Wash(colour, Palette.Mix(colour, 0x5A3AA8, 0.12f)) with { Radius = Stripe / 2, Shadow = 0.22f, ShadowDrop = 8 };
    }
}
