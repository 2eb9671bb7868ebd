using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>What stands on the corners: the market's stall, the jail's cage, the catapult.</summary>
public static class CornerPieces
{
    // ---- market ----------------------------------------------------------------------------

    public static Shape Stall()
    {
        var stall = Join(
            Box(0.72f, 0.26f, 0.34f, 0.03f).Fade(0x9C5A30, 0xE0A060),
            Both(side => Tube(0.022f, new(side * 0.33f, 0.2f, -0.12f), new(side * 0.33f, 0.62f, -0.12f))
                .Paint(0xFFF3E2)));
        for (int i = 0; i < 6; i++)
        {
            uint cloth = i % 2 == 0 ? 0xEE4E55u : 0xFFFFFFu;
            stall.Add(
                Box(0.14f, 0.05f, 0.5f, 0.02f).Tip(24).At(-0.33f + i * 0.132f, 0.66f, -0.02f).Paint(cloth, 0.4f),
                Ball(0.066f, 0.05f, 0.03f).At(-0.33f + i * 0.132f, 0.52f, -0.24f).Paint(cloth, 0.4f));
        }
        return stall.Scale(1.18f, 1.18f, 1.3f);
    }

    /// <summary>The wares: the more laps, the more of them. There is room for <see cref="MostWares"/>.</summary>
    public static Shape Ware(int place)
    {
        uint[] fruit = [0xF2953C, 0xE8273F, 0x7CC84A, 0xFFD24A];
        return Detail.At(Detail.Near, static () => Ball(0.115f)).At(-0.31f + place * 0.206f, 0.36f, -0.26f).Paint(fruit[place], 0.8f);
    }

    public const int MostWares = 4;

    public static Shape FullStall() => Stall().Add(Many(MostWares, Ware));

    // ---- jail ------------------------------------------------------------------------------

    /// <summary>What stays on the slot while the bars are away.</summary>
    public static Shape CageFloor() => Box(0.84f, 0.05f, 0.84f, 0.02f).Paint(0x4A5578);

    /// <summary>Four walls of bars. There is no roof, so that the prisoner can be seen from above.</summary>
    public static Shape CageBars()
    {
        const float half = 0.36f;
        var cage = Many(4, side => Box(0.86f, 0.09f, 0.11f, 0.04f).At(0, 0.62f, half + 0.01f).Turn(side * 90).Fade(0x5A678C, 0xA9B5D4, 0.9f));
        cage.Add(Many(16, i => Tube(0.028f, new(0, 0, 0), new(0, 0.64f, 0)).At(-half + i % 4 * 0.18f, 0, -half).Turn(i / 4 * 90).Fade(0x8A96B8, 0xDCE4F4, 1)));
        return cage.Add(Icons.Signs.Lock().Scale(0.26f).At(0, 0.2f, -0.42f));
    }

    public static Shape Cage() => CageFloor().Add(CageBars());

    // ---- catapult --------------------------------------------------------------------------

    /// <summary>The axle of the arm: it turns about the x axis here.</summary>
    public const float AxleHeight = 0.55f, AxleDepth = 0.06f;

    public static Shape CatapultFrame() => Join(
        Both(side => Join(
            Box(0.1f, 0.1f, 0.84f, 0.03f).At(side * 0.24f, 0.04f, 0), Tube(0.045f, new(side * 0.24f, 0.08f, -0.1f), new(side * 0.24f, 0.44f, 0.05f)),
            Tube(0.045f, new(side * 0.24f, 0.08f, 0.26f), new(side * 0.24f, 0.44f, 0.05f)),
            Wheel(side, -0.32f), Wheel(side, 0.32f))).Fade(0x7A4526, 0xC98048),
        Tube(0.045f, new(-0.3f, 0.44f, 0.05f), new(0.3f, 0.44f, 0.05f)).Paint(0x8A96B8, 1)).Scale(1.25f);

    /// <summary>The throwing arm with its bowl, around its axle.</summary>
    public static Shape CatapultArm() => Join(
        Tube(0.05f, new(0, 0.2f, -0.3f), new(0, 0.44f, 0.05f), new(0, 0.72f, 0.4f)).Fade(0xA55C30, 0xE5A062),
        Lathe(0.02f, (0, 0), (0.12f, 0.03f), (0.17f, 0.13f), (0.13f, 0.13f), (0, 0.05f)).At(0, 0.68f, 0.42f).Paint(0xE5A062),
        Detail.At(Detail.Near, static () => Ball(0.11f)).At(0, 0.74f, 0.42f).Paint(0xEE4E55, 0.9f)).Scale(1.25f).At(0, -AxleHeight, -AxleDepth);

    public static Shape Catapult() => CatapultFrame().Add(CatapultArm().At(0, AxleHeight, AxleDepth));

    static Shape Wheel(int side, float z) => Cylinder(0.1f, 0.05f).Lean(90).At(side * 0.24f - 0.02f, 0.06f, z);
}
