using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>What lies above and below the field of the merge board: the front of a sweet shop with its awning, and the shelf under its counter.</summary>
static class ShopFront
{
    /// <summary>Height of the counter's top, on which the pay of the orders lies.</summary>
    public const float Counter = 44;

    /// <param name="area">The part of the screen that is left to the field.</param>
    /// <param name="customers">They stand behind the counter and in front of the wall.</param>
    public static SceneObject Wall(RectTransform area, SceneObject customers) => Ground("wall", area, isAbove: true, 0xB9A2EC, 0xE0BFEF)
        .Holding(
            SceneObject.Ui("shade").With(new Sides { Area = area, GoesBeyondScreen = true }).At(0.5f, 0, 0, 0, 0, 0),
            SceneObject.Ui("dots").With(new Dots()).Filling(), Board().At(0.5f, 0, 0, Counter / 2, 0, Counter), customers,
            SceneObject.Ui("awning").With(new Awning { GoesBeyondScreen = true }).At(0.5f, 1, 0, 0, 0, 0));

    public static SceneObject Shelf(RectTransform area, params ReadOnlySpan<SceneObject?> things)
    {
        var held = SceneObject.Ui("things").Holding(things);
        var place = held.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        return Ground("shelf", area, isAbove: false, 0xD9B4EA, 0xF6BCCB, place)
            .Holding(SceneObject.Ui("dots").With(new Dots()).Filling(), Board().At(0.5f, 1, 0, -9, 0, 18), held);
    }

    static SceneObject Ground(string name, RectTransform area, bool isAbove, uint top, uint bottom, RectTransform? things = null)
    {
        var paint = Plates.Wash(top, bottom) with { Shadow = 0.5f, ShadowDrop = isAbove ? 14 : -4 };
        var ground = SceneObject.Ui(name).With(
            new Panel { Style = paint, IsPointerTarget = true, GoesBeyondScreen = true }, new BesideField { Area = area, Things = things });
        float edge = isAbove ? 1 : 0;
        var place = ground.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, edge), new(1, edge), new(0.5f, edge));
        return ground;
    }

    /// <summary>As wide as any window.</summary>
    static SceneObject Board() => SceneObject.Ui("board").With(new Plank { GoesBeyondScreen = true });

    /// <summary>In a wide window the room is seen on both sides of the field: it steps back, so that the items are the brightest.</summary>
    sealed class Sides : Graphic
    {
        /// <summary>The rim of the field is seen beside it.</summary>
        const float Rim = 30;

        static readonly PlateStyle Dusk = Plates.Wash(0x4A2542, 0x4A2542, 0.5f, 0.5f);

        public required RectTransform Area { get; init; }

        protected override void Paint(IUiPainter painter)
        {
            float field = MathF.Min(Canvas.Size.X, Area.Size.Y) / 2 + Rim, side = Canvas.WindowSize.X / 2 - field;
            if (side <= 0) return;
            float depth = Canvas.Size.Y;
            painter.Plate(new(-field - side, -depth, side, depth), Dusk, Color);
            painter.Plate(new(field, -depth, side, depth), Dusk, Color);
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

    /// <summary>Hangs from the upper edge of the screen.</summary>
    sealed class Awning : Graphic
    {
        const float Length = 152, Stripe = 90;

        static readonly PlateStyle[] Cloth = [Of(0x8F74DB, 0x7C5FCB), Of(0xA68DE8, 0x967ADD)];

        protected override void Paint(IUiPainter painter)
        {
            int half = (int)MathF.Ceiling(Canvas.WindowSize.X / 2 / Stripe);
            for (int i = -half - 1; i <= half; i++) painter.Plate(new(i * Stripe, -Length, Stripe + 1, Length + 100), Cloth[i & 1], Color);
        }

        static PlateStyle Of(uint top, uint bottom) => Plates.Wash(top, bottom) with { Radius = Stripe / 2, Shadow = 0.22f, ShadowDrop = 8 };
    }
}
