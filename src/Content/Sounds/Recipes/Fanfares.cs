using Content.Sounds.Making;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

/// <summary>Each of them plays around the C major chord in its own way, and ends on it.</summary>
static class Fanfares
{
    public static Wave Short() => InTurn(0.1f, Both("C5"), Both("E5"), Both("G5")) * 0.7f + Chord("C5", "G5", "C6", "E6").After(0.32f) * 0.7f;

    public static Wave Solemn() => Drum() * 0.6f
        + InTurn(0.11f, Both("C5"), Both("E5"), Both("G5"), Both("C6")) * 0.7f
        + InTurn(0.16f, Chord("E5", "A5"), Chord("D5", "G5")).After(0.52f) * 0.6f
        + Final().After(0.88f)
        + Glitter(12).After(1);

    /// <summary>Floor by floor, and out of breath at the top.</summary>
    public static Wave Climbing() =>
        InTurn(0.075f, Both("C4"), Both("E4"), Both("G4"), Both("C5"), Both("E5"), Both("G5"), Both("C6")) * 0.6f
        + InTurn(0.15f, Drum(80) * 0.5f, Drum(95) * 0.5f, Drum(110) * 0.5f)
        + Final().After(0.72f)
        + Glitter(12).After(0.84f);

    /// <summary>Hops like a child with a present.</summary>
    public static Wave Playful() =>
        InTurn(0.13f, Both("G5"), Both("E5"), Both("G5"), Both("A5"), Both("G5")) * 0.6f
        + Final().After(0.78f)
        + InTurn(0.24f, Glitter(), Glitter(13)).After(0.86f);

    static Wave Final() => (Drum(75) * 0.7f + Chord("C5", "E5", "G5", "C6")) * 0.8f;

    static Wave Chord(params ReadOnlySpan<string> notes)
    {
        var chord = Both(notes[0]);
        foreach (string note in notes[1..]) chord += Both(note);
        return chord;
    }

    static Wave Both(string note) => Mallet(note, 0.7f) + Bell(note, 1.3f) * 0.6f;
}
