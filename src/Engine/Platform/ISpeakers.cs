namespace Engine;

public interface ISpeakers
{
    /// <summary>Has a clip worked out in the background. Those asked for first are ready first.</summary>
    void Prepare(SoundClip clip);

    /// <summary>Starts a clip and answers its voice; null where there is no sound, or while the clip is not ready.</summary>
    IVoice? Play(SoundClip clip, float volume, float pitch, bool loop);

    /// <summary>Once a frame, for what has to be fed.</summary>
    /// <param name="isHeard">False silences everything; it all goes on meanwhile.</param>
    void Update(bool isHeard);
}

/// <summary>One sound that is being heard.</summary>
public interface IVoice
{
    bool IsPlaying { get; }
    float Volume { set; }
    float Pitch { set; }
    void Stop();
}
