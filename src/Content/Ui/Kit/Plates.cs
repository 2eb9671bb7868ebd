namespace Content.Ui.Kit;

/// <summary>The plates that everything in the interface is made of, as they are or with another radius: <c>Plates.Paper with { Radius = 48 }</c>.</summary>
public static class Plates
{
    /// <summary>Windows.</summary>
    public static readonly PlateStyle Paper = new()
    {
        Radius = 70, Top = Color.Of(Palette.Paper.Light), Bottom = Color.Of(Palette.Paper.Base), RimWidth = 8, Shadow = 0.38f,
    };

    /// <summary>A raised card on paper.</summary>
    public static readonly PlateStyle Card = new() { Radius = 44, Top = Color.White, Bottom = Color.Of(0xFDF0DC), Rim = Color.Of(0xF0D6B4), RimWidth = 4 };

    /// <summary>A sunken area on paper, for what belongs together.</summary>
    public static readonly PlateStyle Well = new()
    {
        Radius = 50, Top = Color.Of(0xF6DEBE), Bottom = Color.Of(0xFBEAD2), Rim = Color.Of(0xE9C9A2), RimWidth = 4,
    };

    /// <summary>A dark plate over the world, for white texts.</summary>
    public static readonly PlateStyle Night = new()
    {
        Radius = 33, Top = Color.Of(Palette.Night, 0.86f), Bottom = Color.Of(Palette.Mix(Palette.Night, Palette.NightLight, 0.6f), 0.86f),
        Rim = Color.Of(0xFFF1DC), RimWidth = 4.5f, Shadow = 0.25f, ShadowDrop = 6,
    };

    /// <summary>The dark groove in which a bar grows.</summary>
    public static readonly PlateStyle Trough = new()
    {
        Radius = 25, Top = Color.Of(0x3A1B34), Bottom = Color.Of(0x5A3050), Rim = Color.Of(0xFFF1DC), RimWidth = 4,
    };

    /// <summary>A short note over the game.</summary>
    public static readonly PlateStyle Note = Paper with { Radius = 40, RimWidth = 6, Shadow = 0.3f };

    public static readonly PlateStyle Badge = new()
    {
        Radius = 30, Top = Color.Of(0xFF7A6B), Bottom = Color.Of(0xE93A4C), RimWidth = 5, Shadow = 0.3f, ShadowDrop = 4,
    };

    /// <summary>A thing on show, over a tint of its colour: rewards, goods, items.</summary>
    public static PlateStyle Cell(uint tint) => new() { Radius = 44, Top = Color.White, Bottom = Color.Of(tint), RimWidth = 8, Shadow = 0.22f, ShadowDrop = 8 };

    /// <summary>A small coloured plate with a white rim: names, numbers, stickers.</summary>
    public static PlateStyle Tag(Tone tone, float radius) => Lit(tone, radius) with { RimWidth = 6, Shadow = 0.3f };

    /// <summary>Plain colour from edge to edge: skies, walls, shades.</summary>
    public static PlateStyle Wash(uint top, uint bottom, float above = 1, float below = 1) =>
        new() { Radius = 0, Top = Color.Of(top, above), Bottom = Color.Of(bottom, below) };

    /// <summary>Lit from above: ribbons, fills of bars, side buttons.</summary>
    public static PlateStyle Lit(Tone tone, float radius, float gloss = 0.9f) => new()
    {
        Radius = radius, Top = Color.Of(tone.Light), Bottom = Color.Of(tone.Base), Gloss = gloss,
    };
}
