using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>Rent houses: three small green ones or a big red one stand behind the price. Their front is -z.</summary>
public static class Houses
{
    const uint Green = 0x23A04C, Red = 0xE8352E;

    /// <summary>The distance between the middles of two neighbours.</summary>
    public const float Pitch = 0.25f;

    public static Shape Small() => House(Green).Scale(1.08f, 1.8f, 1.3f);
    public static Shape Big() => House(Red).Scale(2.5f, 2.3f, 1.9f);

    /// <summary>Little house 0.22 wide: cream walls, steep coloured roof.</summary>
    public static Shape House(uint roof) => Join(
        Plate(Outline.Of(0, (-0.085f, 0), (0.085f, 0), (0.085f, 0.13f), (0, 0.21f), (-0.085f, 0.13f)), 0.19f, 0.01f).Fade(0xE8C9A0, 0xFFF6E4),
        Both(side => Box(0.14f, 0.04f, 0.2f, Detail.IsFine ? 0.015f : 0).Lean(side * 44).At(side * 0.05f, 0.15f, 0.012f)
            .Fade(Palette.Mix(roof, 0x503020, 0.2f), roof, 0.6f)),
        Plate(Outline.Card(0.05f, 0.08f, 0), 0.02f, 0).At(0, 0, -0.095f).Paint(0x8A4A30));
}
