namespace Content.Sounds.Making;

/// <summary>Gives all sounds the loudness that they should have relative to each other.</summary>
public static class Mastering
{
    /// <summary>Above it a sound turns shrill, and nothing made of wood has much there.</summary>
    const float HighestHertz = 8000;

    /// <summary>
    /// Leaves room for the music and a few other sounds at the same time. The speakers take another three decibels from all, so that 0.41 is left.
    /// </summary>
    const float HighestPeak = 0.6f;

    const float FadeOut = 0.02f;

    /// <summary>The finished samples of an effect, exactly as long as asked for.</summary>
    /// <param name="wave">The sound.</param>
    /// <param name="seconds">Its length; what is left at the end is faded out.</param>
    /// <param name="decibels">Its loudness, as <see cref="LoudnessOf"/> measures it.</param>
    public static short[] Finish(Wave wave, float seconds, float decibels)
    {
        float[] fitted = [.. wave.Below(HighestHertz).Samples];
        Array.Resize(ref fitted, (int)(seconds * Wave.Rate));
        var sound = new Wave(fitted).Shaped(time => MathF.Min(1, (seconds - time) / FadeOut));
        float volume = MathF.Pow(10, (decibels - LoudnessOf(sound)) / 20);
        LowerPeaks(sound.Samples, HighestPeak / volume);
        return [.. sound.Samples.Select(sample => ToShort(sample * volume))];
    }

    /// <summary>Turns the sound down around each peak that is too high, slowly enough not to distort it. The rest of it stays as loud as it was.</summary>
    static void LowerPeaks(float[] samples, float highest)
    {
        const float step = 1 / (0.06f * Wave.Rate);
        if (samples.Max(MathF.Abs) <= highest) return;
        float[] volume = [.. samples.Select(sample => MathF.Min(1, highest / MathF.Abs(sample)))];
        for (int i = volume.Length - 2; i >= 0; i--) volume[i] = MathF.Min(volume[i], volume[i + 1] + step);
        for (int i = 1; i < volume.Length; i++) volume[i] = MathF.Min(volume[i], volume[i - 1] + step);
        for (int i = 0; i < volume.Length; i++) samples[i] *= volume[i];
    }

    public static short ToShort(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);

    /// <summary>
    /// The loudness of the loudest fifth of a second, as heard from small speakers: deep notes count less, bright ones more. 0 is a full square wave.
    /// </summary>
    public static float LoudnessOf(Wave wave)
    {
        const int window = Wave.Rate / 5, step = window / 4;
        float[] heard = (wave.Above(200) + wave.Above(1500) * 0.6f).Samples;
        double loudest = 1e-12;
        for (int start = 0; start < heard.Length; start += step)
        {
            double energy = 0;
            for (int i = start; i < Math.Min(heard.Length, start + window); i++) energy += heard[i] * heard[i];
            loudest = Math.Max(loudest, energy / window);
        }
        return 10 * (float)Math.Log10(loudest);
    }
}
