using Content.Sounds.Making;

namespace Content.Sounds.Music;

/// <summary>The voices that play the music.</summary>
static class Instruments
{
    public static Wave Marimba(string note) => Voices.Mallet(note, 0.9f);

    public static Wave Ukulele(string note) => Voices.Pluck(note, 0.7f);

    /// <summary>A thick string: mostly its lowest tone, with enough overtones to be heard from small speakers.</summary>
    public static Wave Bass(string note)
    {
        float hertz = Notes.Hertz(note);
        return Wave.Sine(0.9f, _ => hertz).Struck(1) + Wave.Sine(0.9f, _ => 2 * hertz).Struck(0.5f) * 0.45f
            + Wave.Sine(0.5f, _ => 3 * hertz).Struck(0.25f) * 0.2f;
    }

    /// <summary>A music box: small steel tongues, long and clear.</summary>
    public static Wave MusicBox(string note)
    {
        float hertz = Notes.Hertz(note);
        return Wave.Sine(2, _ => hertz).Struck(2) + Wave.Sine(1.2f, _ => 2 * hertz).Struck(1) * 0.2f + Wave.Sine(0.6f, _ => 4 * hertz).Struck(0.4f) * 0.1f
            + Wave.Sine(0.2f, _ => 6.3f * hertz).Struck(0.06f) * 0.06f;
    }

    /// <summary>Breath rather than strings: comes and goes over a whole bar and a half.</summary>
    public static Wave Pad(string note)
    {
        const float seconds = 4.2f;
        float hertz = Notes.Hertz(note);
        return (Wave.Sine(seconds, time => hertz * (1.0015f + 0.001f * MathF.Sin(4 * time))) + Wave.Sine(seconds, _ => hertz * 0.9985f)
                + Wave.Sine(seconds, _ => 2 * hertz) * 0.18f)
            .Shaped(static time => MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(time / seconds, 0.7f)), 2)) * 0.5f;
    }

    /// <summary>Brushes: "s" is a sweep over the skin, anything else a touch.</summary>
    public static Wave Brush(string stroke) => stroke == "s"
        ? Wave.Noise(0.22f, 21).Band(static _ => 3200, 1.2f).Shaped(static time => MathF.Sin(MathF.PI * MathF.Min(1, time / 0.2f)) * MathF.Exp(-9 * time))
        : Wave.Noise(0.06f, 23).Band(static _ => 5200, 1).Struck(0.05f) * 1.8f;

    /// <summary>The foot that keeps time on the wooden floor.</summary>
    public static Wave Foot(string _) => Voices.Knock(85).Below(500);
}
