namespace Content.Models.People;

public enum HairStyle { Short, Tails, Afro, Long, Plait, Bun, Spikes }

/// <summary>The one strong thing that tells a person from all others.</summary>
public enum Accent { None, Straps, Tie, Moustache, Freckles, Apron, Cap, Glasses, Kimono, Jewels, Crown, Flower, Shades, Pencil }

public sealed record Look(uint Skin, uint Hair, uint Clothes, HairStyle Style, Accent Accent);
