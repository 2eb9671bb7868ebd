namespace Content.Sounds.Making;

/// <summary>A stretch of sound on one channel. Sounds are mixed with +, made louder or softer with *, and moved with <see cref="After"/>.</summary>
public sealed class Wave(float[] samples)
{
    public const int Rate = SoundClip.Rate;

    public float[] Samples { get; } = samples;

    /// <summary>From a function of the time in seconds.</summary>
    public static Wave Of(float seconds, Func<float, float> valueAt)
    {
        var samples = new float[(int)(seconds * Rate)];
        for (int i = 0; i < samples.Length; i++) samples[i] = valueAt(i / (float)Rate);
        return new(samples);
    }

    /// <summary>A pure tone whose pitch may change with time.</summary>
    public static Wave Sine(float seconds, Func<float, float> hertzAt)
    {
        double phase = 0;
        return Of(seconds, time => MathF.Sin((float)(phase += hertzAt(time) * Math.Tau / Rate)));
    }

    public static Wave Noise(float seconds, uint seed = 1)
    {
        // The same noise every time, so that a sound is the same at every start. The game's own random generator can't be used here, as it belongs to
        // the main thread.
        uint state = seed * 2654435761 | 1;
        return Of(seconds, _ =>
        {
            state ^= state << 13;
            state ^= state >> 17;
            state ^= state << 5;
            return state / (float)uint.MaxValue * 2 - 1;
        });
    }

    /// <summary>One after the other, each beginning <paramref name="gap"/> seconds after the last.</summary>
    public static Wave InTurn(float gap, params ReadOnlySpan<Wave> waves)
    {
        var all = waves[0];
        for (int i = 1; i < waves.Length; i++) all += waves[i].After(gap * i);
        return all;
    }

    public static Wave operator +(Wave a, Wave b)
    {
        var (longer, shorter) = a.Samples.Length >= b.Samples.Length ? (a.Samples, b.Samples) : (b.Samples, a.Samples);
        float[] mixed = [.. longer];
        for (int i = 0; i < shorter.Length; i++) mixed[i] += shorter[i];
        return new(mixed);
    }

    public static Wave operator *(Wave wave, float volume) => wave.Shaped(_ => volume);

    public Wave After(float seconds) => new([.. new float[(int)(seconds * Rate)], .. Samples]);

    /// <summary>Times a volume that changes with time.</summary>
    public Wave Shaped(Func<float, float> volumeAt)
    {
        var shaped = new float[Samples.Length];
        for (int i = 0; i < shaped.Length; i++) shaped[i] = Samples[i] * volumeAt(i / (float)Rate);
        return new(shaped);
    }

    /// <summary>Soft clipping of the peaks. It gives a deep tone overtones, so that it sounds louder.</summary>
    public Wave Pressed(float force) => new([.. Samples.Select(sample => MathF.Tanh(force * sample))]);

    /// <summary>
    /// Begins within two milliseconds and dies away: after <paramref name="ring"/> seconds a hundredth is left. What is left at the end is faded out,
    /// as a sudden end would click.
    /// </summary>
    public Wave Struck(float ring)
    {
        float end = Samples.Length / (float)Rate;
        return Shaped(time => MathF.Min(1, MathF.Min(time / 0.002f, (end - time) / 0.01f)) * MathF.Exp(-4.6f * time / ring));
    }

    /// <summary>Lets through what lies around a pitch, which may change with time.</summary>
    /// <param name="hertzAt">The pitch at a time.</param>
    /// <param name="width">As a share of the pitch: small for a whistle, 1 for a breath.</param>
    public Wave Band(Func<float, float> hertzAt, float width) => Filtered(hertzAt, width, static (low, band, width) => band * width);

    /// <summary>Takes away what lies above a pitch.</summary>
    public Wave Below(float hertz) => Filtered(_ => hertz, 1.41f, static (low, band, width) => low);

    /// <summary>Takes away what lies below a pitch.</summary>
    public Wave Above(float hertz) => this + Filtered(_ => hertz, 1.41f, static (low, band, width) => low + band * width) * -1;

    Wave Filtered(Func<float, float> hertzAt, float width, Func<float, float, float, float> choose)
    {
        var filtered = new float[Samples.Length];
        float first = 0, second = 0, hertz = 0, g = 0;
        for (int i = 0; i < filtered.Length; i++)
        {
            // A state variable filter, which stays stable while its pitch moves.
            float now = hertzAt(i / (float)Rate);
            if (now != hertz) (hertz, g) = (now, MathF.Tan(MathF.PI * MathF.Min(now, Rate * 0.45f) / Rate));
            float band = (first + g * (Samples[i] - second)) / (1 + g * (g + width)), low = second + g * band;
            (first, second) = (2 * band - first, 2 * low - second);
            filtered[i] = choose(low, band, width);
        }
        return new(filtered);
    }
}
