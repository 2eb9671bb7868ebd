using System.Numerics;

namespace Core.Audio;

/// <summary>One source of sound. All durations are seconds.</summary>
public interface IAudioHelper : IDisposable
{
    bool IsPlayingNow();
    Vector3 Position { get; set; }

    /// <summary>Name of its clip.</summary>
    string? Id { get; }

    bool IsLooped { get; set; }

    void SetClip(SoundClip? clip);

    /// <summary>Plays its clip from the beginning.</summary>
    void Play(Vector3 soundPosition, float volume, float? pitch, bool isLooped);

    void PlayCustomClip(SoundClip clip, float volume);
    void PlaySoundAndDestroy(SoundClip clip, float playTime, float volume);
    void StartAudioClipPlayback(bool isLooped);
    void StopSound();

    /// <summary>0 to 1.</summary>
    float GetPlaybackPercent();

    void FadeSoundIn(float? duration = null, float? volume = null);
    void FadeSoundOut(bool destroyAfterFade, float? duration = null, Action<IAudioHelper>? onFadeComplete = null);
}
