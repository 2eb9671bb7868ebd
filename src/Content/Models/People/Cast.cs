namespace Content.Models.People;

/// <summary>Everybody in the game.</summary>
public static class Cast
{
    /// <summary>The customers of the merge board.</summary>
    public static readonly IReadOnlyDictionary<string, Look> Customers = new Dictionary<string, Look>
    {
        ["girl_jeans"] = new(0xFFD2B0, 0xC98A3E, 0x4F86D0, HairStyle.Tails, Accent.Straps),
        ["men_afro_suit"] = new(0x9A6242, 0x2E1D22, 0x3F4A78, HairStyle.Afro, Accent.Tie),
        ["men_bread_case"] = new(0xF5C39A, 0x8A5030, 0xF2953C, HairStyle.Short, Accent.Moustache),
        ["girl_redhair"] = new(0xFFDCC4, 0xE85A2E, 0x45BE8C, HairStyle.Afro, Accent.Freckles),
        ["girl_tray"] = new(0xE8AE84, 0x96502E, 0xF05A78, HairStyle.Plait, Accent.Apron),
        ["boy_free"] = new(0xFFD2B0, 0xF2C14E, 0x9A5BE6, HairStyle.Short, Accent.Cap),
        ["girl_apron"] = new(0xB87A52, 0x3A2226, 0xFFD24A, HairStyle.Bun, Accent.Apron),
        ["girl_free_blackhair"] = new(0xFFD8BC, 0x2B2238, 0xEE4E55, HairStyle.Long, Accent.Glasses),
        ["boy_happy_masher"] = new(0xF0BC92, 0x6A3A28, 0x3FB650, HairStyle.Spikes, Accent.None),
    };

    /// <summary>Customers whose hair and clothes are easily told apart.</summary>
    static readonly string[] Lenders = ["girl_redhair", "boy_free", "men_bread_case", "girl_free_blackhair", "girl_jeans", "girl_apron"];

    /// <summary>The look of a customer. A double in the same row gets the hair of another customer, and the clothes of a third.</summary>
    /// <param name="twin">0 for the first one, who keeps their usual look.</param>
    public static Look Customer(string name, int twin)
    {
        var look = Customers[name];
        if (twin == 0) return look;
        // From somebody with the same hair form, the colour would make a double of that one.
        Look[] others = [.. Lenders.Select(static lender => Customers[lender]).Where(lender => lender.Style != look.Style)];
        return look with { Hair = others[(twin - 1) % others.Length].Hair, Clothes = others[(twin + 1) % others.Length].Clothes };
    }

    /// <summary>The speakers in dialogs: the hero, and the clients in the order of their rooms.</summary>
    public static readonly IReadOnlyDictionary<string, Look> Speakers = new Dictionary<string, Look>
    {
        ["hero"] = new(0xFFD2B0, 0xA8502A, 0x2FA595, HairStyle.Short, Accent.Pencil),
        ["quessa"] = new(0xFFE0C8, 0x2B2238, 0xE8607A, HairStyle.Bun, Accent.Kimono),
        ["dorvi"] = new(0xB87A52, 0x2E1D22, 0xD8326E, HairStyle.Plait, Accent.Jewels),
        ["castlelord"] = new(0xF5C8A4, 0xB9B4BC, 0x8E1F3A, HairStyle.Short, Accent.Crown),
        ["halvena"] = new(0xFFDCC4, 0xC9B6DC, 0x5FA595, HairStyle.Bun, Accent.Glasses),
        ["newyorker"] = new(0x9A6242, 0x2E1D22, 0x3E6FB0, HairStyle.Short, Accent.Cap),
        ["cartoonboss"] = new(0xFFD2B0, 0x3FB8F0, 0x7A3FD8, HairStyle.Spikes, Accent.Tie),
        ["lemonader"] = new(0xFFD2B0, 0x8A4228, 0xFFD83A, HairStyle.Tails, Accent.Apron),
        ["islander"] = new(0xA56B45, 0x2E1D22, 0x2FB4D8, HairStyle.Long, Accent.Flower),
        ["rockstar"] = new(0xFFDCC4, 0xFF5AB0, 0x2A2440, HairStyle.Spikes, Accent.Shades),
    };
}
