using System.Numerics;
using static Content.Models.Forms;

namespace Content.Models.Story;

/// <summary>Quessa's cup. Whatever happens around it, it is full.</summary>
public static class TeaCup
{
    public static Shape Make() => Join(
        Lathe(0.04f, (0, 0), (0.3f, 0), (0.34f, 0.08f), (0.5f, 0.26f), (0.56f, 0.86f), (0.49f, 0.86f), (0.47f, 0.74f), (0, 0.74f))
            .Fade(0xE4B9A4, 0xFFF6E6, 0.9f),
        Lathe(0.01f, (0, 0.56f), (0.54f, 0.56f), (0.554f, 0.7f), (0, 0.7f)).Paint(0x4460AE, 0.7f),
        Cylinder(0.48f, 0.05f, 0.01f).At(0, 0.72f, 0).Fade(0x7FB040, 0xB4DC6A, 0.9f),
        Plate(Outline.Heart(0.13f), 0.06f).At(0, 0.3f, -0.52f).Paint(0xF05A78, 0.7f));

    /// <summary>In her hand, which comes from the left.</summary>
    public static Shape Held() => Make().Add(
        Ball(0.2f, 0.23f, 0.2f).At(-0.52f, 0.14f, -0.16f).Fade(0xE8A890, 0xFFE0C8, 0.25f),
        Lathe(0.06f, (0, 0), (0.34f, 0), (0.2f, 0.44f), (0, 0.44f)).Lean(62).At(-1.04f, 0.02f, -0.06f).Fade(0xB04468, 0xE8607A, 0.2f));

    public static Shape Steam() => Many(3, static i => Horn(
        0.075f, 0.025f, new Vector3(0, 0, 0), new Vector3(0.13f, 0.26f, 0), new Vector3(-0.08f, 0.52f, 0), new Vector3(0.08f, 0.8f + i % 2 * 0.16f, 0))
        .At(-0.28f + i * 0.28f, i % 2 * 0.1f, 0)).Paint(0xFFFFFF, 0, 0.5f);
}
