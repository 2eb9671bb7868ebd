using System.Numerics;

namespace Content;

/// <summary>A button or plate colour in three tones: lit face, lower face, and the thick edge under it.</summary>
public sealed record Tone(uint Light, uint Base, uint Edge)
{
    /// <summary>The outline of white text on this colour.</summary>
    public uint Outline { get; init; } = Edge;
}

/// <summary>The colours of the interface, written 0xRRGGBB. Choose them by their meaning.</summary>
public static class Palette
{
    /// <summary>The one main action of a screen: roll, start.</summary>
    public static readonly Tone Play = new(0xFFB03B, 0xFA6A2B, 0xB93A1E);

    /// <summary>Take, buy, build, confirm, switched on.</summary>
    public static readonly Tone Yes = new(0x8EE05A, 0x3FB650, 0x23803F);

    /// <summary>Go somewhere, information, neutral actions; bars of dice and experience.</summary>
    public static readonly Tone Go = new(0x5FD0F5, 0x2C93E3, 0x1C63AE);

    /// <summary>The merge board and its goals; names of speakers; level marks.</summary>
    public static readonly Tone Merge = new(0xD69BFF, 0x9A5BE6, 0x6634AE);

    /// <summary>Money, prizes, multipliers, progress of building.</summary>
    public static readonly Tone Gold = new(0xFFE27A, 0xFDB52A, 0xC47A12) { Outline = 0x9A4A10 };

    /// <summary>Close, leave, danger, sales.</summary>
    public static readonly Tone No = new(0xFF8F80, 0xEE4E55, 0xAE2A41);

    public static readonly Tone NotAvailable = new(0xD9CFC9, 0xB5A8A4, 0x8A7C7C);
    public static readonly Tone Paper = new(0xFFFBF1, 0xFDEBD0, 0xDDB78F);

    public const uint White = 0xFFFFFF;
    public const uint Ink = 0x5B2F45;        // text on paper
    public const uint InkSoft = 0x7D525C;    // small print on paper
    public const uint Night = 0x4A2542;      // plates over the world, outline of white text
    public const uint NightLight = 0x7A3E63;
    public const uint Shade = 0x2C1030;      // darkens the game behind what stands in front of it
    public const uint TooDear = 0xFF6A5E;    // a price that can't be paid

    /// <summary>Confetti.</summary>
    public static readonly Color[] Party = [Color.Of(0xF2638C), Color.Of(0xFFC231), Color.Of(0x5CC8F0), Color.Of(0x7BD95A), Color.Of(0xB98CF5)];

    /// <summary>The same hue with more saturation: models need stronger colours than flat elements.</summary>
    public static uint Vivid(uint colour, float strength = 1.3f)
    {
        var c = Rgb(colour);
        var grey = new Vector3(c.X * 0.3f + c.Y * 0.55f + c.Z * 0.15f);
        return Hex(Vector3.Clamp(grey + (c - grey) * strength, Vector3.Zero, Vector3.One));
    }

    public static uint Mix(uint a, uint b, float share) => Hex(Vector3.Lerp(Rgb(a), Rgb(b), share));

    public static Vector3 Rgb(uint colour) => new Vector3(colour >> 16 & 255, colour >> 8 & 255, colour & 255) / 255f;

    public static uint Hex(Color color) => Hex(new Vector3(color.R, color.G, color.B));

    static uint Hex(Vector3 colour) => (uint)(colour.X * 255) << 16 | (uint)(colour.Y * 255) << 8 | (uint)(colour.Z * 255);
}
