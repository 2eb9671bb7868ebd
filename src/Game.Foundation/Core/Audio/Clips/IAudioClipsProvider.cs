namespace Core.Audio.Clips;

public interface IAudioClipsProvider : IAsyncInitializer
{
    /// <summary>Answers inside the call when the clips are loaded.</summary>
    void GetAudioClip(AudioClipRequest request);

    /// <summary>Forgets all clips; the next request loads them anew.</summary>
    void Reset();
}
