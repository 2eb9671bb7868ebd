namespace Engine;

public interface ISpeakers
{
    /// <summary>Computes a clip's samples in the background. Clips get ready in the order of these calls.</summary>
    void Prepare(SoundClip clip);

    /// <summary>Starts a clip and returns its voice; null where there is no sound, or while the clip is not ready.</summary>
    IVoice? Play(SoundClip clip, float volume, float pitch, bool loop);

    /// <summary>Called once a frame, to fade out and release sounds.</summary>
    /// <param name="isHeard">False mutes everything, but all sounds go on playing. After half a minute they may end; endless ones begin anew later.</param>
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
