namespace Engine;

/// <summary>Sound ready to be heard: one channel of samples from -1 to 1.</summary>
public sealed class SoundClip(string name, float[] samples, int rate = SoundClip.Rate)
{
    public const int Rate = 44100;

    public string Name { get; } = name;
    public float[] Samples { get; } = samples;
    public int SampleRate { get; } = rate;
    public float Length => Samples.Length / (float)SampleRate;
}
