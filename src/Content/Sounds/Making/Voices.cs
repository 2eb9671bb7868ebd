namespace Content.Sounds.Making;

/// <summary>What all sounds are made of: wooden, round, dry and close.</summary>
public static class Voices
{
    // ---- with a pitch ----------------------------------------------------------------------

    /// <summary>A felt stick on a wooden bar.</summary>
    public static Wave Mallet(float hertz, float ring = 0.35f) =>
        Tone(ring, hertz).Struck(ring) + Tone(ring, 4 * hertz).Struck(ring / 3) * 0.22f + Wave.Noise(0.02f).Below(1800).Struck(0.012f) * 0.25f;

    /// <inheritdoc cref="Mallet(float, float)"/>
    public static Wave Mallet(string note, float ring = 0.35f) => Mallet(Notes.Hertz(note), ring);

    /// <summary>A small bell: one tone shakes the other, less and less.</summary>
    public static Wave Bell(float hertz, float ring = 0.9f) => Wave.Of(ring, time =>
    {
        float shake = 1.1f * MathF.Exp(-9 * time / ring) * MathF.Sin(MathF.Tau * 3.5f * hertz * time);
        return 0.6f * MathF.Sin(MathF.Tau * hertz * time + shake);
    }).Struck(ring);

    /// <inheritdoc cref="Bell(float, float)"/>
    public static Wave Bell(string note, float ring = 0.9f) => Bell(Notes.Hertz(note), ring);

    /// <summary>A nylon string, plucked at a fifth of its length. The tone gets duller with each vibration.</summary>
    public static Wave Pluck(float hertz, float ring = 0.5f)
    {
        const float finger = 0.2f;
        float period = Wave.Rate / hertz - 0.5f; // the averaging below takes half a sample itself
        int whole = (int)period;
        float rest = period - whole, loss = MathF.Pow(0.01f, 1 / (ring * hertz));
        var samples = new float[(int)(ring * Wave.Rate)];
        for (int i = 0; i < samples.Length; i++)
        {
            float place = i / (period + 0.5f);
            samples[i] = i > whole + 1 ? loss * (Lap(i) + Lap(i - 1)) / 2
                : place < finger ? place / finger * 2 - 1
                : 1 - (place - finger) / (1 - finger) * 2;
        }
        return new Wave(samples).Struck(2 * ring);

        float Lap(int i) => samples[Math.Max(0, i - whole)] * (1 - rest) + samples[Math.Max(0, i - whole - 1)] * rest;
    }

    /// <inheritdoc cref="Pluck(float, float)"/>
    public static Wave Pluck(string note, float ring = 0.5f) => Pluck(Notes.Hertz(note), ring);

    // ---- without one -----------------------------------------------------------------------

    /// <summary>A bubble, rising unless told otherwise.</summary>
    public static Wave Pop(float from = 300, float to = 700) =>
        Wave.Sine(0.09f, time => from + (to - from) * MathF.Min(1, time / 0.06f)).Struck(0.12f);

    /// <summary>A knuckle on wood. Lower is larger. The overtones of a board carry it: small speakers hardly play its lowest tone.</summary>
    public static Wave Knock(float hertz = 160) =>
        (Tone(0.12f, hertz).Struck(0.1f) + Tone(0.1f, 2.57f * hertz).Struck(0.08f) * 0.8f + Tone(0.08f, 4.95f * hertz).Struck(0.05f) * 0.5f
            + Wave.Noise(0.09f, 3).Band(_ => 5 * hertz, 0.6f).Struck(0.05f) * 4).Pressed(1.5f);

    /// <summary>Something light flies past.</summary>
    public static Wave Whoosh(float from = 400, float to = 2000, float seconds = 0.25f) =>
        Wave.Noise(seconds, 5).Band(time => from + (to - from) * time / seconds, 0.7f).Shaped(time => MathF.Pow(MathF.Sin(MathF.PI * time / seconds), 2));

    /// <summary>Something breaks into crumbs.</summary>
    public static Wave Crunch()
    {
        var crumbs = Wave.Noise(0.02f, 11).Band(static _ => 900, 0.8f).Struck(0.03f);
        foreach (var (at, pitch, volume) in ((float, float, float)[])[(0.018f, 1400, 0.8f), (0.043f, 1050, 0.9f), (0.071f, 1700, 0.6f), (0.104f, 1250, 0.45f)])
            crumbs += Wave.Noise(0.03f, (uint)pitch).Band(_ => pitch, 0.8f).Struck(0.03f).After(at) * volume;
        return crumbs * 4;
    }

    /// <summary>Six quiet bells upwards.</summary>
    public static Wave Glitter(int firstStep = 10)
    {
        var bells = Bell(Notes.Step(firstStep), 0.5f);
        for (int i = 1; i < 6; i++) bells += Bell(Notes.Step(firstStep + i), 0.5f).After(0.035f * i);
        return bells * 0.6f;
    }

    /// <summary>A large drum, struck softly. Its skin rings above the deep tone.</summary>
    public static Wave Drum(float hertz = 90)
    {
        return (Skin(1, 0.45f) * 0.5f + Skin(2.3f, 0.3f) * 0.9f + Skin(3.6f, 0.2f) * 0.8f + Skin(5.2f, 0.12f) * 0.5f
            + Wave.Noise(0.06f).Below(1600).Struck(0.05f) * 1.6f).Pressed(3);

        Wave Skin(float part, float ring) => Wave.Sine(ring + 0.05f, time => part * hertz * (0.8f + 0.5f * MathF.Exp(-time * 18))).Struck(ring);
    }

    static Wave Tone(float seconds, float hertz) => Wave.Sine(seconds, _ => hertz);
}
