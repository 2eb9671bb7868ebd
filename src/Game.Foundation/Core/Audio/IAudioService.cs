namespace Core.Audio;

/// <summary>Plays sounds and music by the keys of their presets. An unknown key is logged and plays nothing.</summary>
public interface IAudioService : IService
{
    bool IsSoundOn { get; }
    bool IsMusicOn { get; }

    void PlaySound(string key, AudioRunParameters runParameters = default);

    /// <summary>Takes the place of the music that plays; the same track plays on.</summary>
    void PlayMusic(string key);

    void StopSound(string key);
    void StopMusic();
    void PauseMusic();
    void ResumeMusic();

    /// <summary>Silences everything without touching the player's settings.</summary>
    void Mute();

    void Unmute();

    event Action<float>? VolumeChanged;

    /// <summary>Whether music is on.</summary>
    event Action<bool>? MusicStateChanged;

    /// <summary>Whether sounds are on.</summary>
    event Action<bool>? SoundStateChanged;

    void SetSfxMutedBy(bool isMuted, AudioStateSetByEnum source);
    void SetMusicMutedBy(bool isMuted, AudioStateSetByEnum source);
}
