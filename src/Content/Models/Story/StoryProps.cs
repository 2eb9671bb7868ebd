using Content.Models.People;
using Content.Models.Rooms.Furniture;
using static Content.Models.Forms;

namespace Content.Models.Story;

/// <summary>Small things that only a story needs.</summary>
public static class StoryProps
{
    const uint Pink = 0xF0468E;

    public static Shape GuitarPick() =>
        Plate(Outline.Of(0.3f, (0, -0.6f), (0.62f, 0.46f), (-0.62f, 0.46f)), 0.16f, 0.06f).At(0, 0.6f, 0).Fade(0xD8307E, 0xFF9AD0, 1)
            .Add(Plate(Outline.Heart(0.17f), 0.06f, 0.02f).At(0, 0.66f, -0.1f).Paint(0xFFFFFF, 0.5f));

    /// <summary>The lower end of a bed, to hide behind.</summary>
    public static Shape Quilt() => Join(
        Box(5.6f, 1.5f, 0.9f, 0.36f).Fade(0xB01C38, 0xF2405A, 0.2f), Box(5.4f, 0.34f, 1.1f, 0.16f).At(0, 1.22f, 0).Paint(0xFFF3E2, 0.2f),
        Many(5, i => Plate(Outline.Polygon(4, 0.34f, 0.06f), 0.1f, 0.04f).At(-2.1f + i * 1.05f, 0.62f, -0.46f)).Paint(0xFFC94A, 0.9f),
        Both(side => Join(Cylinder(0.24f, 1.9f), Ball(0.3f).At(0, 1.8f, 0)).At(side * 2.95f, -0.2f, -0.1f)).Fade(0x7A4028, 0xC98048, 0.5f));

    /// <summary>A postcard with a dragon on its stamp, signed with one letter.</summary>
    public static Shape Letter() => Join(
        Box(2.5f, 1.8f, 0.08f, 0.03f).Fade(0xFFE6C4, 0xFFFBF1, 0.2f),
        Box(1.22f, 1.1f, 0.1f, 0.02f).At(0.58f, 0.56f, -0.01f).Paint(0xFFFFFF, 0.2f),
        Box(1.1f, 0.98f, 0.12f, 0).At(0.58f, 0.62f, -0.01f).Fade(0x8FC8F0, 0xD4EEFF, 0.2f),
        MedievalFurniture.Dragon(isReady: true).Turn(14).Scale(0.26f, 0.26f, 0.06f).At(0.61f, 0.75f, -0.14f),
        Join(
            Many(3, i => Tube(0.035f, new(-1.05f, 0, 0), new(-0.8f, 0.07f, 0), new(-0.6f, -0.03f, 0), new(-0.4f, 0.06f, 0), new(-0.2f - i % 2 * 0.15f, 0, 0))
                .At(0, 1.45f - i * 0.26f, 0)),
            Tube(0.03f, new(0, 0, 0), new(0, 0.5f, 0)).At(-0.6f, 0.2f, 0),
            Tube(0.03f, new(0, 0.5f, 0), new(0.18f, 0.5f, 0), new(0.28f, 0.38f, 0), new(0.18f, 0.25f, 0), new(0, 0.25f, 0)).At(-0.6f, 0.2f, 0),
            Tube(0.03f, new(0.14f, 0.25f, 0), new(0.3f, 0, 0)).At(-0.6f, 0.2f, 0)).At(0, 0, -0.05f).Paint(Pink, 0.6f)).Lean(-7);

    /// <summary>Its driver looks out of the window.</summary>
    public static Shape Taxi() => NewYorkFurniture.Taxi(4).Scale(-1, 1, 1)
        .Add(Person.Make(Cast.Speakers["newyorker"]).Scale(0.6f).Turn(-20).At(0.1f, 0.78f, -0.53f));

    /// <summary>It is so pale that a picture in front of it seems to be inside.</summary>
    public static Shape Bottle() => Join(
        Lathe(0.06f, (0, 0), (0.62f, 0), (0.66f, 0.2f), (0.66f, 1.35f), (0.24f, 1.85f), (0.22f, 2.3f), (0, 2.3f)).Fade(0x7FD8D0, 0xD8FFF4, 1.2f),
        Cylinder(0.29f, 0.14f).At(0, 2.16f, 0).Paint(0x9AE8DC, 1.1f), Cone(0.19f, 0.23f, 0.3f).At(0, 2.26f, 0).Paint(0xC08A5A, 0.2f)).Lean(16);
}
