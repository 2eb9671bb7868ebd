using System.Numerics;
using Content.Models.Board;
using Content.Models.Items;
using static Content.Models.Forms;

namespace Content.Models.Icons;

/// <summary>Pictures on buttons and panels: one object, few parts, big forms, one accent.</summary>
public static class Signs
{
    const uint Gold = Riches.Gold, DeepGold = Riches.DeepGold, Steel = 0xC9D3E6, Red = 0xEF4B52, Green = 0x3FB650;

    /// <summary>Of the sign before a factor: seen on white cards and on dark ground alike.</summary>
    const uint Times = 0xFF7A2E;

    // ---- boosters --------------------------------------------------------------------------

    public static Shape TimesTwo() => Join(Cross(0.16f, Times).At(-0.36f, 0.1f, 0), Join(
        Tube(0.1f, new(-0.02f, 0.64f, 0), new(0.1f, 0.84f, 0), new(0.3f, 0.84f, 0), new(0.4f, 0.62f, 0), new(0.24f, 0.34f, 0), new(0, 0.06f, 0)),
        Bar(0.1f, 0, 0.06f, 0.46f, 0.06f)).Fade(DeepGold, 0xFFE27A, 1).At(0.14f, 0, 0));

    public static Shape TimesFour() => Join(
        Cross(0.16f, Times).At(-0.4f, 0.1f, 0),
        Join(Bar(0.1f, 0.34f, 0.02f, 0.34f, 0.84f), Bar(0.1f, 0.34f, 0.84f, 0, 0.3f), Bar(0.1f, 0, 0.3f, 0.5f, 0.3f)).Fade(DeepGold, 0xFFE27A, 1));

    public static Shape Shield()
    {
        var form = Outline.Of(0.16f, (0, 0), (0.5f, 0.42f), (0.5f, 1.02f), (0, 1.14f), (-0.5f, 1.02f), (-0.5f, 0.42f));
        return Join(
            Plate(form, 0.2f, 0.08f).Paint(0xBFE6FF, 1),
            Plate([.. form.Select(p => new Vector2(p.X * 0.78f, (p.Y - 0.57f) * 0.8f + 0.58f))], 0.26f, 0.06f).Fade(0x2D73C0, 0x3D9BEA, 0.9f),
            Sweets.Star(0.24f, 0xFFFFFF).At(0, 0.36f, -0.12f));
    }

    public static Shape Bolt() => Plate(
        Outline.Of(0.1f, (-0.24f, 0), (0.5f, 0.78f), (0.14f, 0.78f), (0.4f, 1.3f), (-0.1f, 1.3f), (-0.4f, 0.56f), (-0.04f, 0.56f)), 0.26f, 0.05f)
        .Fade(0xFF8A1E, 0xFFE25A, 1, 0.15f);

    // ---- things to do ----------------------------------------------------------------------

    public static Shape Hammer() => Join(
        Tube(0.075f, new(0, 0, 0), new(0, 0.95f, 0)).Fade(0x9A5528, 0xD98F4E, 0.5f), Box(0.66f, 0.3f, 0.32f, 0.08f).At(0, 0.86f, 0).Fade(0x8E9BB8, 0xEEF3FB, 1),
        Box(0.14f, 0.34f, 0.36f, 0.05f).At(-0.27f, 0.84f, 0).Paint(Red, 0.8f)).Lean(28);

    public static Shape Tasks() => Join(
        Plate(Outline.Card(0.84f, 1.1f, 0.12f), 0.14f, 0.05f).Paint(0xB8703E),
        Plate(Outline.Card(0.68f, 0.91f, 0.06f), 0.06f, 0.02f).At(0, 0.07f, -0.07f).Paint(0xFFFDF5),
        Box(0.34f, 0.18f, 0.16f, 0.06f).At(0, 1.0f, -0.06f).Fade(DeepGold, Gold, 1),
        Many(3, i => Join(
            Tick(0.16f, i < 2 ? Green : 0xE3D2C4).At(-0.19f, 0.7f - i * 0.26f, -0.12f),
            Bar(0.03f, -0.02f, 0.75f - i * 0.26f, 0.24f, 0.75f - i * 0.26f).At(0, 0, -0.1f).Paint(0xD9C2B4)))).Lean(6);

    public static Shape Order() => Join(
        Plate(Outline.Of(0.08f, (-0.4f, 0), (0.4f, 0), (0.46f, 0.74f), (-0.46f, 0.74f)), 0.5f, 0.06f).Fade(0xE0813A, 0xFFC27A),
        Tube(0.045f, new(-0.18f, 0.7f, -0.1f), new(-0.14f, 1.0f, -0.1f), new(0.14f, 1.0f, -0.1f), new(0.18f, 0.7f, -0.1f)).Paint(0xB85E2A),
        Plate(Outline.Heart(0.2f), 0.08f, 0.03f).At(0, 0.36f, -0.27f).Paint(0xFFFFFF, 0.8f));

    public static Shape Store() =>
        Join(Box(0.9f, 0.62f, 0.7f, 0.05f).Fade(0xB06A34, 0xE5A463), Box(0.16f, 0.64f, 0.72f, 0.03f).Paint(0xFFE3B0), Arrow(Green).At(0, 0.62f, 0));

    public static Shape Sell() => Join(Riches.Coin(0.42f).At(-0.12f, 0, 0), Arrow(Green).Scale(0.9f).At(0.42f, 0.1f, -0.2f));

    public static Shape DiceBoard() => Many(16, i =>
    {
        int step = i % 4;
        var place = (i / 4) switch { 0 => new Vector3(-2, 0, step - 2), 1 => new(step - 2, 0, 2), 2 => new(2, 0, 2 - step), _ => new(2 - step, 0, -2) };
        return Box(0.27f, 0.14f, 0.27f, 0.05f).Paint(i % 5 == 0 ? 0xFFFFFFu : Sweets.Rainbow[i % 6], 0.5f).At(place * 0.3f);
    }).Add(Dice.Standard().Scale(0.62f).Turn(20)).Turn(45).Tip(14);

    /// <summary>Slices of bread, as the tower is built of them.</summary>
    public static Shape Tower() => Many(4, i => Join(
        Box(1.1f - i * 0.1f, 0.26f, 1.1f - i * 0.1f, 0.07f).Fade(0xB8702E, 0xE0984A, 0.2f),
        Box(0.92f - i * 0.1f, 0.04f, 0.92f - i * 0.1f, 0.02f).At(0, 0.24f, 0).Paint(0xFFE9BE, 0.1f)).Turn(30 + i * 5).At(i * 0.03f, i * 0.27f, 0))
        .Add(Challenges.Tower.Jam(0.28f).Turn(31).At(0.09f, 1.1f, 0));

    /// <summary>A chance card, with a question mark on it.</summary>
    public static Shape Card() => Join(
        Plate(Outline.Card(0.86f, 1.16f, 0.12f), 0.1f, 0.04f).Paint(0xFFFDF5, 0.5f),
        Plate(Outline.Card(0.7f, 1.0f, 0.08f), 0.12f, 0.02f).At(0, 0.08f, 0).Fade(0x6A3FC0, 0xA878F0, 0.5f),
        Emblems.Question().Scale(0.56f).At(0, 0.24f, -0.1f)).Lean(8);

    public static Shape Screw() => Join(
        Plate(Outline.Polygon(6, 0.42f, 0.05f), 0.24f, 0.06f).Tip(90).At(0, 1.0f, 0).Fade(0x8E9BB8, 0xEEF3FB, 1.1f),
        Cylinder(0.18f, 0.94f, 0.06f).Fade(0x8E9BB8, 0xC9D3E6, 1.1f),
        Many(5, i => Torus(0.18f, 0.045f).Tip(8).At(0, 0.08f + i * 0.16f, 0).Paint(0xE6ECF8, 1.1f))).Lean(24);

    // ---- settings --------------------------------------------------------------------------

    public static Shape Gear() => Join(
        Plate(
            Outline.Round([.. Enumerable.Range(0, 32).Select(i => Outline.Polar(i % 4 < 2 ? 0.56f : 0.42f, i * 11.25f + (i % 4 is 0 or 2 ? 2 : -2)))], 0.04f),
            0.24f, 0.07f).Fade(0x8E9BB8, 0xE8EEF8, 0.9f),
        Plate(Outline.Circle(0.2f), 0.26f, 0.03f).At(0, 0, -0.01f).Paint(0x5A6788, 0.4f)).At(0, 0.56f, 0);

    public static Shape Music() => Join(
        Ball(0.2f, 0.16f, 0.16f).At(-0.3f, 0, 0), Ball(0.2f, 0.16f, 0.16f).At(0.34f, 0.12f, 0), Bar(0.055f, -0.14f, 0.18f, -0.14f, 0.9f),
        Bar(0.055f, 0.5f, 0.3f, 0.5f, 1.02f),
        Plate(Outline.Of(0.05f, (-0.19f, 0.78f), (0.55f, 0.9f), (0.55f, 1.08f), (-0.19f, 0.96f)), 0.14f, 0.05f)).Fade(0x7A45D0, 0xC58BFF, 0.8f);

    public static Shape Sound() => Join(
        Box(0.3f, 0.4f, 0.26f, 0.07f).At(-0.36f, 0.3f, 0),
        Plate(Outline.Of(0.06f, (-0.34f, 0.36f), (0.06f, 0.04f), (0.06f, 0.96f), (-0.34f, 0.64f)), 0.26f, 0.07f)).Fade(0xE5642A, 0xFFB259, 0.8f)
        .Add(Wave(0.26f).At(0.12f, 0.5f, 0), Wave(0.46f).At(0.12f, 0.5f, 0));

    public static Shape Vibration() => Join(
        Plate(Outline.Card(0.5f, 0.94f, 0.1f), 0.14f, 0.05f).Fade(0x3A3F6A, 0x5A6298, 0.7f),
        Plate(Outline.Card(0.4f, 0.7f, 0.04f), 0.16f, 0.02f).At(0, 0.14f, 0).Fade(0x2C93E3, 0x8FE0FF, 0.4f, 0.2f),
        Both(side => Wave(0.5f).Scale(side, 1, 1).At(0, 0.47f, 0))).Lean(-10);

    public static Shape Bell() => Join(
        Lathe(0.08f, (0, 0.12f), (0.5f, 0.12f), (0.4f, 0.28f), (0.34f, 0.72f), (0.14f, 0.92f), (0, 0.94f)), Ball(0.12f).At(0, -0.04f, 0),
        Ball(0.08f).At(0, 0.88f, 0)).Fade(DeepGold, 0xFFD858, 1.1f).Lean(10);

    public static Shape Save() => Join(
        Box(0.94f, 0.94f, 0.2f, 0.08f).Fade(0x2C7FD0, 0x6CC3F7, 0.7f), Box(0.56f, 0.34f, 0.22f, 0.03f).At(0, 0.58f, -0.01f).Paint(0xEAF2FB),
        Box(0.12f, 0.22f, 0.23f, 0.02f).At(0.14f, 0.64f, -0.02f).Paint(0x3A5F9A), Box(0.66f, 0.36f, 0.22f, 0.03f).At(0, 0.06f, -0.01f).Paint(0xFFFFFF));

    public static Shape Copy()
    {
        return Join(Sheet(0x9BD3F5).At(0.16f, 0.14f, 0.1f), Sheet(0xFFFFFF).At(-0.1f, 0, -0.08f));

        static Shape Sheet(uint colour) => Plate(Outline.Card(0.68f, 0.88f, 0.08f), 0.1f, 0.04f).Paint(colour)
            .Add(Many(3, i => Bar(0.03f, -0.2f, 0.66f - i * 0.2f, i == 2 ? 0 : 0.2f, 0.66f - i * 0.2f).At(0, 0, -0.06f).Paint(0x5FA9DC)));
    }

    /// <summary>An arrow that runs back to where it came from.</summary>
    public static Shape Restore() => Join(
        Torus(0.38f, 0.09f, 60, 350).Tip(90).At(0, 0.52f, 0), Plate(Outline.Of(0.05f, (0.02f, 0.62f), (0.1f, 1.1f), (0.5f, 0.84f)), 0.2f, 0.06f))
        .Fade(0x1C63AE, 0x5FD0F5, 0.8f);

    /// <summary>Radio waves and a red cross: no connection.</summary>
    public static Shape Offline() => Join(
        Join(Ball(0.13f).At(0, -0.13f, 0), Wave(0.4f, 0.09f), Wave(0.68f, 0.09f), Wave(0.96f, 0.09f)).Lean(-90).Fade(0x1C63AE, 0x5FD0F5, 0.8f),
        Cross(0.22f, Red).At(0.46f, -0.08f, -0.2f));

    // ---- marks -----------------------------------------------------------------------------

    public static Shape Tick() => Tick(0.8f, Green);

    public static Shape Tick(float size, uint colour) => Join(
        Bar(size * 0.15f, -size * 0.45f, size * 0.4f, -size * 0.1f, size * 0.08f), Bar(size * 0.15f, -size * 0.1f, size * 0.08f, size * 0.5f, size * 0.82f))
        .Paint(colour, 0.8f);

    public static Shape Close() => Cross(0.4f, 0xFFFFFF);

    public static Shape Cross(float size, uint colour) =>
        Join(Bar(size * 0.5f, -size, 0, size, 2 * size), Bar(size * 0.5f, -size, 2 * size, size, 0)).Paint(colour, 0.8f);

    public static Shape Help() => Emblems.Question().Paint(0xFFFFFF, 0.8f);

    public static Shape Info() => Join(Ball(0.15f).At(0, 0.78f, 0), Bar(0.13f, 0, 0.06f, 0, 0.52f)).Paint(0xFFFFFF, 0.8f);

    public static Shape ArrowRight() => Arrow(0xFFFFFF).Lean(90);

    public static Shape Arrow(uint colour) => Plate(
        Outline.Of(0.04f, (-0.1f, 0), (0.1f, 0), (0.1f, 0.26f), (0.26f, 0.26f), (0, 0.56f), (-0.26f, 0.26f), (-0.1f, 0.26f)), 0.18f, 0.06f)
        .Fade(Palette.Mix(colour, 0x10502A, colour == 0xFFFFFF ? 0 : 0.3f), colour, 0.7f);

    public static Shape Star() => Sweets.Star(0.5f);
    public static Shape EmptyStar() => Sweets.Star(0.5f).Paint(0xE6D2BE, 0.2f);

    public static Shape Lock() => Join(
        LockBow(0.09f, 0.48f, 0.6f).At(0, 0.5f, 0).Paint(Steel, 1),
        Box(0.84f, 0.66f, 0.4f, 0.12f).Fade(DeepGold, Gold, 1), Ball(0.1f).At(0, 0.3f, -0.16f).Paint(0x6A3A20),
        Box(0.09f, 0.2f, 0.08f, 0.03f).At(0, 0.17f, -0.2f).Paint(0x6A3A20));

    /// <summary>Two straight legs, and half a circle on top.</summary>
    public static Shape LockBow(float thickness, float width, float height)
    {
        var arch = Outline.Arch(width, height);
        return Tube(thickness, [.. arch[1..].Append(arch[0]).Select(p => new Vector3(p, 0))]);
    }

    public static Shape Flag() => Join(
        Bar(0.04f, 0, 0, 0, 1.1f).Paint(0xFFF3E2),
        Plate(Outline.Of(0.05f, (0, 0.6f), (0.66f, 0.84f), (0, 1.08f)), 0.08f, 0.03f).Fade(0xE0402A, 0xFF7A4A, 0.5f), Cylinder(0.16f, 0.07f).Paint(0xFFF3E2));

    public static Shape Clock() => Join(
        Plate(Outline.Circle(0.5f), 0.2f, 0.07f).Fade(0xE5642A, 0xFFB259, 0.8f), Plate(Outline.Circle(0.39f), 0.22f, 0.02f).Paint(0xFFFFFF),
        Join(Bar(0.04f, 0, 0, 0, 0.26f), Bar(0.04f, 0, 0, 0.18f, -0.08f)).At(0, 0, -0.14f).Paint(Palette.Ink)).At(0, 0.5f, 0);

    /// <summary>A hand that points up and to the left, at what is to be tapped.</summary>
    public static Shape Hand() => Join(
        Box(0.56f, 0.5f, 0.3f, 0.14f), Tube(0.115f, new(-0.17f, 0.4f, 0), new(-0.17f, 1.02f, 0)),
        Many(3, i => Tube(0.1f, new(0.03f + i * 0.12f, 0.4f, 0), new(0.03f + i * 0.12f, 0.56f - i * 0.04f, -0.04f))),
        Tube(0.1f, new(-0.26f, 0.14f, 0), new(-0.42f, 0.34f, -0.02f), new(-0.44f, 0.46f, -0.02f))).Fade(0xF2B48C, 0xFFDCC0, 0.3f)
        .Add(Box(0.6f, 0.24f, 0.36f, 0.1f).At(0, -0.16f, 0).Fade(0x2C7FD0, 0x5FD0F5, 0.4f)).Lean(-24);

    /// <summary>A screen that shows a film: rewards for watching.</summary>
    public static Shape Advertisement() => Join(
        Box(1.2f, 0.86f, 0.24f, 0.12f).Fade(0x6634AE, 0xB87CF5, 0.7f), Box(1.0f, 0.66f, 0.26f, 0.08f).At(0, 0.1f, 0).Fade(0x3A2A60, 0x5A4490, 0.5f),
        Plate(Outline.Of(0.06f, (-0.16f, -0.22f), (0.24f, 0), (-0.16f, 0.22f)), 0.2f, 0.06f).At(0, 0.43f, -0.1f).Paint(0xFFFFFF, 0.6f));

    public static Shape NoAdvertisement() => Advertisement().Add(Cross(0.3f, Red).At(0.4f, -0.1f, -0.3f));

    /// <summary>Marks what has grown: a thing with a green arrow beside it.</summary>
    public static Shape More(Shape thing) => thing.Add(Arrow(Green).Scale(1.15f).At(0.62f, 0, -0.45f));

    // ---- parts -----------------------------------------------------------------------------

    static Shape Bar(float radius, float x, float y, float endX, float endY) => Tube(radius, new(x, y, 0), new(endX, endY, 0));

    static Shape Wave(float radius, float thickness = 0.055f) =>
        Tube(thickness, [.. Enumerable.Range(-4, 9).Select(i => new Vector3(Outline.Polar(radius, i * 11.5f), 0))]).Paint(0xFFFFFF, 0.6f);
}
