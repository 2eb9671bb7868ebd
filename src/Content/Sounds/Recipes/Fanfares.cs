using Content.Sounds.Making;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

/// <summary>Up the chord of C, and there it rings.</summary>
static class Fanfares
{
    public static Wave Short() =>
        InTurn(0.1f, Both("C5"), Both("E5"), Both("G5")) * 0.7f + (Both("C5") + Both("G5") + Both("C6") + Both("E6")).After(0.32f) * 0.7f;

    public static Wave Long() => Drum() * 0.6f
        + InTurn(0.11f, Both("C5"), Both("E5"), Both("G5"), Both("C6")) * 0.7f
        + InTurn(0.16f, Both("A5") + Both("E5"), Both("G5") + Both("D5")).After(0.52f) * 0.6f
        + (Drum(75) * 0.7f + Both("C5") + Both("E5") + Both("G5") + Both("C6")).After(0.88f) * 0.8f
        + Glitter(12).After(1);

    static Wave Both(string note) => Mallet(note, 0.7f) + Bell(note, 1.3f) * 0.6f;
}
