using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>Signs on the slots. Those that stand face the viewer and lean back, to be read from above.</summary>
public static class Emblems
{
    /// <summary>How many charges fit into the battery of a charger.</summary>
    public const int MostCharges = 3;

    public static Shape Question() => Tube(
        0.12f, new(-0.26f, 0.92f, 0), new(-0.14f, 1.14f, 0), new(0.12f, 1.16f, 0), new(0.27f, 0.94f, 0), new(0.12f, 0.7f, 0), new(0, 0.5f, 0),
        new(0, 0.4f, 0)).Add(Ball(0.14f)).Fade(0xFFB52E, 0xFFE47A, 0.9f, 0.1f);

    public static Shape Cup() => Join(
        Lathe(0.03f, (0, 0), (0.28f, 0), (0.26f, 0.12f), (0.07f, 0.2f), (0.07f, 0.36f), (0.3f, 0.52f), (0.36f, 0.95f), (0.3f, 0.95f), (0.24f, 0.6f), (0, 0.5f)),
        Both(side => Tube(
            0.045f, new(side * 0.33f, 0.86f, 0), new(side * 0.52f, 0.84f, 0), new(side * 0.46f, 0.6f, 0), new(side * 0.28f, 0.55f, 0))))
        .Fade(0xE5830F, 0xFFD64A, 1.1f).Add(Items.Sweets.Star(0.15f, 0xFFFFFF).At(0, 0.6f, -0.32f));

    public static Shape Percent() => Join(
        Detail.At(Detail.Near, static () => Join(Torus(0.15f, 0.075f).Tip(90).At(-0.24f, 0.84f, 0), Torus(0.15f, 0.075f).Tip(90).At(0.24f, 0.24f, 0))),
        Tube(0.08f, new(-0.24f, 0.1f, 0), new(0.24f, 0.98f, 0))).Fade(0xFF3B3B, 0xFF8A6A, 0.8f, 0.35f);

    /// <summary>The battery without its charges.</summary>
    public static Shape Battery() => Join(
        Lathe(0.05f, (0, 0), (0.3f, 0), (0.3f, 0.12f), (0, 0.12f)).Paint(0x3E4468, 0.6f), Cylinder(0.2f, 0.8f).At(0, 0.1f, 0).Paint(0x6A7098),
        Lathe(0.03f, (0, 0.86f), (0.3f, 0.86f), (0.3f, 0.96f), (0.12f, 0.98f), (0.12f, 1.08f), (0, 1.08f)).Paint(0x3E4468, 0.6f),
        Icons.Signs.Bolt().Scale(0.36f).At(0, 0.32f, -0.36f));

    /// <summary>One charge, at its place in the battery; the lowest is 0. Empty places have no seams: with them the battery would look like a spring.</summary>
    public static Shape Charge(int place, bool isFull = true) =>
        Cylinder(0.29f, 0.24f, isFull ? 0.05f : 0).At(0, 0.14f + place * 0.235f, 0).Paint(isFull ? 0x6BE85Au : 0xB9C2DE, 0.8f, isFull ? 0.25f : 0);

    /// <summary>The battery with this many charges in it.</summary>
    public static Shape Battery(int charges) => Battery().Add(Many(MostCharges, i => Charge(i, i < charges)));

    /// <summary>Lies on the start corner, beside its word, and points along the way.</summary>
    public static Shape GoArrow() => Plate(
        Outline.Of(0.05f, (-0.34f, -0.1f), (0.02f, -0.1f), (0.02f, -0.26f), (0.36f, 0), (0.02f, 0.26f), (0.02f, 0.1f), (-0.34f, 0.1f)), 0.12f, 0.05f)
        .Tip(-90).Turn(180).Paint(0xFFFFFF, 0.6f);
}
