namespace Engine;

/// <summary>
/// A sound by name. Its samples are computed when they are first asked for, which may take a while: speakers have it done on a worker thread.
/// </summary>
public sealed class SoundClip
{
    /// <summary>Samples a second, of each channel.</summary>
    public const int Rate = 44100;

    readonly Lazy<short[]> _samples;

    /// <param name="name">The name under which it is found.</param>
    /// <param name="length">Seconds.</param>
    /// <param name="render">Works out the samples, on any thread.</param>
    /// <param name="channels">2 for left and right in turn.</param>
    public SoundClip(string name, float length, Func<short[]> render, int channels = 1)
    {
        (Name, Length, Channels) = (name, length, channels);
        _samples = new(render);
    }

    public string Name { get; }
    public float Length { get; }
    public int Channels { get; }

    /// <summary>The samples are there: asking for them takes no time.</summary>
    public bool IsReady => _samples.IsValueCreated;

    public short[] Samples => _samples.Value;
}
