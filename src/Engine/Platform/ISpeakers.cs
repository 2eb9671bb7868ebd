namespace Engine;

public interface ISpeakers
{
    /// <summary>Starts a clip and answers its voice, or null where there is no sound.</summary>
    IVoice? Play(SoundClip clip, float volume, float pitch, bool loop);

    /// <summary>Once a frame, for what has to be fed.</summary>
    void Update();
}

/// <summary>One sound that is being heard.</summary>
public interface IVoice
{
    bool IsPlaying { get; }
    float Volume { set; }
    float Pitch { set; }
    void Stop();
}
