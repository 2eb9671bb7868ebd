using System.Numerics;
using Content.Models.Board;
using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Icons;

/// <summary>Currencies and whatever holds them: coins, dice, keys, chests, presents.</summary>
public static class Riches
{
    internal const uint Gold = 0xFFC231, DeepGold = 0xE58A12;

    // ---- coins -----------------------------------------------------------------------------

    public static Shape Coin() => Coin(0.5f);

    public static Shape Coin(float radius) => Join(
        Plate(Outline.Circle(radius), radius * 0.36f, radius * 0.12f).Fade(DeepGold, 0xFFD34A, 1.1f),
        Plate(Outline.Circle(radius * 0.76f), radius * 0.38f, radius * 0.04f).Fade(0xFFD34A, 0xF5A21C, 0.8f),
        Plate(Outline.Star(5, radius * 0.5f, radius * 0.28f, radius * 0.1f), radius * 0.5f, radius * 0.08f).Paint(0xFFF0A0, 1)).At(0, radius, 0).Turn(14);

    public static Shape Coins() => Join(Pile(-0.42f, 0, 3), Pile(0.42f, 0.05f, 4), Pile(0, -0.36f, 2), Coin(0.36f).Tip(-20).At(0.1f, 0.5f, -0.5f));

    /// <summary>What the shop sells, from 1, a few coins, to 6, a heap that bursts its chest.</summary>
    public static Shape GoldPack(int size) => size switch
    {
        1 => Join(Pile(-0.2f, 0, 2), Coin(0.36f).Tip(-20).At(0.25f, 0.1f, -0.3f)),
        2 => Coins(),
        3 => Sack(),
        4 => Chest(0x8A4A28, 0xC98048).Add(Pile(-0.4f, -0.6f, 2), Pile(0.4f, -0.62f, 3)),
        5 => OpenChest(),
        _ => OpenChest().Add(Pile(-0.78f, -0.2f, 5), Pile(0.8f, -0.15f, 6), Pile(-0.42f, -0.66f, 2), Pile(0.45f, -0.7f, 3),
            Coin(0.3f).Tip(-20).At(0, 0, -0.75f)),
    };

    static Shape Pile(float x, float z, int coins) =>
        Many(coins, i => Cylinder(0.34f, 0.14f, 0.05f).Fade(DeepGold, 0xFFD858, 1).At(x + 0.03f * (i % 2), i * 0.14f, z));

    static Shape Sack() => Join(
        Ball(0.56f, 0.46f, 0.5f).Fade(0x9A5528, 0xE0A060, 0.1f), Cone(0.2f, 0.34f, 0.3f, 0.06f).Pleat(9, 0.08f).At(0, 0.84f, 0).Fade(0xB06A34, 0xF0B878, 0.1f),
        Torus(0.2f, 0.05f).At(0, 0.8f, 0).Paint(0xEE4E55, 0.5f), Coin(0.26f).Turn(-14).At(0, 0.22f, -0.5f), Pile(0.5f, -0.42f, 2), Pile(-0.5f, -0.36f, 1));

    public static Shape Banknote() => Join(
        Note(0x2F9A4A).Turn(8).At(0.06f, 0.1f, 0.14f), Note(0x3FB650).Turn(-4),
        Tube(0.05f, new(0.16f, 0.5f, 0), new(0, 0.58f, 0), new(-0.15f, 0.48f, 0), new(0, 0.36f, 0), new(0.15f, 0.24f, 0), new(0, 0.13f, 0),
            new(-0.16f, 0.22f, 0))
            .Add(Tube(0.04f, new(0, 0.04f, 0), new(0, 0.67f, 0))).At(0, 0, -0.12f).Turn(-4).Paint(0xFFFDF0, 0.6f)).Tip(-12);

    static Shape Note(uint colour) => Join(
        Plate(Outline.Card(1.3f, 0.72f, 0.08f), 0.08f, 0.03f).Fade(Palette.Mix(colour, 0x104030, 0.3f), colour, 0.3f),
        Plate(Outline.Card(1.14f, 0.56f, 0.05f), 0.1f, 0.01f).At(0, 0.08f, 0).Paint(0xA8EBA0, 0.3f),
        Plate(Outline.Circle(0.27f), 0.13f, 0.02f).At(0, 0.36f, 0).Paint(Palette.Mix(colour, 0x104030, 0.15f), 0.3f));

    public static Shape Pig() => Pig(0);

    /// <summary>The piggy bank, from 0, hungry, to 4, ready to burst, with dice all around.</summary>
    public static Shape Pig(int meals)
    {
        const uint pink = 0xFF9FB8, deep = 0xE56A90;
        float wide = 0.52f + 0.075f * meals, high = 0.44f + 0.05f * meals, front = 0.48f + 0.045f * meals, middle = 0.14f + high;
        return Join(
            Ball(wide, high, front).At(0, 0.14f, 0).Fade(deep, pink, 0.8f), Ball(0.2f, 0.15f, 0.14f).At(0, middle - 0.18f, 0.04f - front).Paint(0xFFC2D2, 0.8f),
            Both(side => Join(
                Ball(0.04f, 0.055f, 0.03f).At(side * 0.07f, middle - 0.08f, -0.09f - front).Paint(0xB03A60),
                Ball(0.055f + 0.008f * meals).At(side * (0.22f + 0.02f * meals), middle + 0.06f, 0.08f - front).Paint(0x3A1A2A, 1.2f),
                Cone(0.16f, 0.03f, 0.24f, 0.03f).Lean(side * 28).At(side * (0.28f + 0.03f * meals), middle + high * 0.64f, -0.16f).Paint(deep, 0.6f))),
            Corners(0.26f + 0.03f * meals, 0.2f, () => Cylinder(0.12f, 0.22f, 0.05f).Paint(deep, 0.5f)),
            Box(0.3f, 0.04f, 0.07f, 0.015f).At(0, middle + high - 0.02f, 0).Paint(0x9A3058), Coin(0.22f).At(0, middle + high - 0.02f, 0),
            Many(Math.Max(0, meals * 2 - 1), i => Dice.Die(DiceColours[i % 5], i % 5 == 0 ? Palette.Ink : 0xFFFFFF).Scale(0.36f).Turn(24 + i * 37)
                // The dice lie on both sides in turn, then on top of each other.
                .At((i % 2 * 2 - 1) * (wide - 0.02f + (i / 2 % 2) * 0.14f - (i / 4) * 0.08f), i / 4 * 0.36f, -0.2f - (i / 2 % 2) * 0.26f)));
    }

    // ---- dice, keys, experience ------------------------------------------------------------

    public static Shape Die() => Dice.Standard().Turn(32).Lean(-8);

    public static Shape ThreeDice() => Join(
        Dice.Standard().Turn(28).At(-0.42f, 0, 0.15f), Dice.Die(0xFF6A5E, 0xFFFFFF).Turn(64).Lean(9).At(0.45f, 0, -0.2f),
        Dice.Die(0x64BDF0, 0xFFFFFF).Turn(40).At(0.06f, 0.84f, 0.1f));

    /// <summary>What the shop sells, from 1, one die, to 6, a chest full of them.</summary>
    public static Shape DicePack(int size) => size switch
    {
        1 => Die(),
        2 => Join(Dice.Standard().Turn(28).At(-0.46f, 0, 0.1f), Dice.Die(0xFF6A5E, 0xFFFFFF).Turn(64).Lean(9).At(0.5f, 0, -0.15f)),
        3 => ThreeDice(),
        4 => ThreeDice().Add(Dice.Die(0xFFC53A, 0xFFFFFF).Scale(0.8f).Turn(15).At(-0.15f, 0, -0.95f),
            Dice.Die(0x6BD07A, 0xFFFFFF).Scale(0.7f).Turn(50).At(0.95f, 0, -0.85f)),
        5 => Basket(),
        _ => OpenChest(Many(9, i => Dice.Die(DiceColours[i % 5], i % 5 == 0 ? Palette.Ink : 0xFFFFFF).Scale(0.32f).Turn(i * 37).Lean(i * 29 % 30 - 15)
            .At(-0.34f + i % 3 * 0.32f, 0.42f + i / 6 * 0.24f, -0.14f + i / 3 % 2 * 0.3f))),
    };

    static readonly uint[] DiceColours = [0xFFFFFF, 0xFF6A5E, 0x64BDF0, 0xFFC53A, 0x6BD07A];

    static Shape Basket() => Join(
        Lathe(0.05f, (0, 0), (0.62f, 0), (0.78f, 0.5f), (0.7f, 0.5f), (0.56f, 0.1f)).Pleat(24, 0.02f).Fade(0xA8642E, 0xE8B068, 0.2f),
        Torus(0.75f, 0.06f).At(0, 0.45f, 0).Paint(0xF0C07C, 0.2f),
        Around(5, 0.38f, i => Dice.Die(DiceColours[i], i == 0 ? Palette.Ink : 0xFFFFFF).Scale(0.46f).Turn(i * 40).Lean(i * 23 % 20 - 10).At(0, 0.3f, 0)),
        Dice.Standard().Scale(0.5f).Turn(30).Lean(6).At(0, 0.62f, 0));

    public static Shape Key() => Join(
        Torus(0.24f, 0.085f).Tip(90).At(0, 0.86f, 0), Tube(0.08f, new(0, 0.6f, 0), new(0, -0.12f, 0)), Box(0.26f, 0.12f, 0.14f, 0.04f).At(0.14f, -0.12f, 0),
        Box(0.2f, 0.12f, 0.14f, 0.04f).At(0.12f, 0.1f, 0), Ball(0.1f).At(0, 0.52f, 0)).Fade(DeepGold, 0xFFD858, 1.1f).Lean(32);

    public static Shape Experience() => Star(0.55f, 0x5CC8FF).Add(Star(0.3f, 0xE4F7FF).At(0, 0.25f, -0.1f));

    // ---- presents and chests ---------------------------------------------------------------

    public static Shape Gift(uint colour, uint ribbon) => Join(
        Box(0.92f, 0.62f, 0.92f, 0.06f).Fade(Palette.Mix(colour, 0x501040, 0.35f), colour, 0.5f),
        Box(1.04f, 0.22f, 1.04f, 0.06f).At(0, 0.58f, 0).Fade(colour, Palette.Mix(colour, 0xFFFFFF, 0.2f), 0.5f),
        Box(0.2f, 0.81f, 1.06f, 0.02f).Paint(ribbon, 0.8f), Box(1.06f, 0.81f, 0.2f, 0.02f).Paint(ribbon, 0.8f), Bow(0.62f, ribbon).At(0, 0.74f, 0)).Turn(24);

    public static Shape TwoGifts() => Gift(0x2C93E3, 0xFF9EBB).Add(Gift(0xFF8A3B, 0xFFF3C0).Scale(0.6f).At(0.62f, 0, -0.3f));

    public static Shape Offer() =>
        Gift(0xF2638C, Gold).Add(Dice.Standard().Scale(0.45f).Turn(30).At(-0.56f, 0, -0.42f), Coin(0.24f).At(0.5f, 0, -0.52f));

    /// <summary>Thrown open, and fuller than it can hold.</summary>
    public static Shape StarterPack() => Join(
        Box(1.16f, 0.68f, 0.92f, 0.06f).Fade(0xB02A5C, 0xF2638C, 0.5f), Box(1.04f, 0.04f, 0.8f, 0.02f).At(0, 0.67f, 0).Paint(0x7A2048),
        Box(0.22f, 0.7f, 0.96f, 0.02f).Paint(Gold, 0.8f),
        Join(Box(1.28f, 0.2f, 1.04f, 0.06f).Fade(0xE04A7C, 0xFF8FB0, 0.5f), Box(0.24f, 0.22f, 1.06f, 0.02f).Paint(Gold, 0.8f), Bow(0.66f, Gold).At(0, 0.16f, 0))
            .Tip(-14).Lean(-16).At(-0.16f, 1.34f, 0.34f),
        Coin(0.3f).Turn(-16).Lean(12).At(0.36f, 0.62f, -0.2f), Coin(0.24f).Turn(10).At(-0.42f, 0.62f, -0.22f), Coin(0.22f).At(0.04f, 0.6f, -0.3f),
        Dice.Standard().Scale(0.5f).Turn(30).Lean(12).At(-0.14f, 0.74f, -0.06f),
        Dice.Die(0x64BDF0, 0xFFFFFF).Scale(0.42f).Turn(60).Lean(-14).At(0.2f, 0.9f, 0.1f),
        Key().Scale(0.62f).Lean(-70).At(0.34f, 0.86f, 0.02f),
        Pile(-0.72f, -0.56f, 3), Pile(0.74f, -0.5f, 2), Dice.Die(0xFFC53A, 0xFFFFFF).Scale(0.4f).Turn(20).At(0.4f, 0, -0.76f),
        Star(0.15f, 0xFFF0A0).At(0.72f, 1.3f, 0), Star(0.1f, 0xFFF0A0).At(-0.78f, 1.0f, -0.1f)).Turn(14);

    public static Shape Chest(uint foot, uint wood) => Join(
        Box(1.1f, 0.5f, 0.74f, 0.06f).Fade(foot, wood),
        Cylinder(0.37f, 1.08f, 0.06f).Lean(90).At(-0.54f, 0.5f, 0).Fade(foot, Palette.Mix(wood, 0xFFE0B0, 0.3f)),
        Both(side => Join(Cylinder(0.39f, 0.12f, 0.03f).Lean(90).At(side * 0.42f - 0.06f, 0.5f, 0), Box(0.12f, 0.52f, 0.78f, 0.03f).At(side * 0.42f, 0, 0))
            .Fade(DeepGold, Gold, 1)),
        Box(0.26f, 0.28f, 0.1f, 0.04f).At(0, 0.38f, -0.38f).Paint(0xFFE27A, 1), Ball(0.05f).At(0, 0.46f, -0.44f).Paint(0x6A3A20));

    /// <summary>The open chest with light in it. Without other content it holds coins and gems.</summary>
    public static Shape OpenChest(Shape? content = null) => Join(
        Box(1.1f, 0.5f, 0.74f, 0.06f).Fade(0x8A4A28, 0xC98048), Box(0.98f, 0.06f, 0.62f, 0.02f).At(0, 0.47f, 0).Paint(0xFFE27A, 0, 0.8f),
        Both(side => Box(0.12f, 0.52f, 0.78f, 0.03f).At(side * 0.42f, 0, 0).Fade(DeepGold, Gold, 1)),
        Box(0.26f, 0.24f, 0.1f, 0.04f).At(0, 0.24f, -0.38f).Paint(0xFFE27A, 1), Ball(0.045f).At(0, 0.3f, -0.44f).Paint(0x6A3A20),
        Join(
            Cylinder(0.37f, 1.1f, 0.06f).Lean(90).At(-0.55f, 0, 0).Fade(0xA55C30, 0xE5A062),
            Both(side => Cylinder(0.39f, 0.12f, 0.03f).Lean(90).At(side * 0.42f - 0.06f, 0, 0).Fade(DeepGold, Gold, 1)))
            .Warp(p => p.Y < 0 ? p with { Y = p.Y * 0.08f } : p).Tip(-95).At(0, 0.86f, 0.4f),
        content ?? Treasure());

    static Shape Treasure()
    {
        uint[] gems = [0xEF4B52, 0x3D9BEA, 0x45BE6C, 0xC58BFF];
        return Join(
            Many(22, i =>
            {
                float out1 = MathF.Sqrt(i / 22f);
                var place = new Vector3(0.42f * MathF.Sin(i * 2.4f) * out1, 0.72f - 0.22f * i / 22f, 0.24f * MathF.Cos(i * 2.4f) * out1);
                return Cylinder(0.14f, 0.05f, 0.02f).Tip(i * 47 % 50 - 25).Lean(i * 31 % 50 - 25).At(place).Fade(DeepGold, 0xFFD858, 1.1f);
            }),
            Many(4, i => Ball(0.1f).At(-0.32f + i * 0.21f, 0.6f + i % 2 * 0.08f, -0.18f).Paint(gems[i], 1.3f)),
            Dice.Standard().Scale(0.3f).Turn(30).Lean(14).At(0.12f, 0.74f, 0));
    }
}
