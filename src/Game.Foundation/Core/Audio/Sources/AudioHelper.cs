using System.Numerics;
using Core.Coroutines;
using Core.UI;
using Core.Utilities;

namespace Core.Audio.Sources;

public sealed class AudioHelper : SceneBehaviourEx, IAudioHelper
{
    float _pitch = 1;
    float _playedVolume = AudioConsts.Settings.DefaultSoundsVolume;

    SoundSource? Source
    {
        get
        {
            if (!field.Exists()) field = IsDestroyed ? null : SceneObject.Get<SoundSource>();
            return field;
        }
    }

    public Vector3 Position { get => Transform.Position; set => Transform.Position = value; }
    public string? Id => Source?.Clip?.Name;

    public bool IsLooped
    {
        get => Source is { Loop: true };
        set
        {
            if (Source is { } source) source.Loop = value;
        }
    }

    public bool IsPlayingNow() => Source is { IsPlaying: true };

    public float GetPlaybackPercent() => Source is { Clip: { Length: > 0 } clip } source ? source.Time / clip.Length : 0;

    public void SetClip(SoundClip? clip)
    {
        if (Source is { } source) source.Clip = clip;
    }

    public void Play(Vector3 soundPosition, float volume, float? pitch, bool isLooped)
    {
        _pitch = pitch ?? _pitch;
        Position = soundPosition;
        SetVolume(volume);
        StartAudioClipPlayback(isLooped);
    }

    public void PlayCustomClip(SoundClip clip, float volume)
    {
        SetClip(clip);
        SetVolume(volume);
        StartAudioClipPlayback(false);
    }

    public void PlaySoundAndDestroy(SoundClip clip, float playTime, float volume)
    {
        PlayCustomClip(clip, volume);
        this.YieldAction(Dispose, playTime);
    }

    public void StartAudioClipPlayback(bool isLooped)
    {
        if (Source is not { } source) return;
        source.Loop = isLooped;
        source.Pitch = _pitch;
        source.Play();
    }

    public void StopSound() => Source?.Stop();

    public void FadeSoundIn(float? duration, float? volume) =>
        Fade(volume ?? _playedVolume, duration ?? AudioConsts.Settings.FadeInDuration, null);

    public void FadeSoundOut(bool destroyAfterFade, float? duration, Action<IAudioHelper>? onFadeComplete) =>
        Fade(0, duration ?? AudioConsts.Settings.FadeOutDuration, () =>
        {
            onFadeComplete?.Invoke(this);
            if (destroyAfterFade) Dispose();
        });

    public void Dispose()
    {
        if (IsDestroyed) return;
        StopSound();
        SetClip(null);
        // One frame later: whoever holds it may still be in the middle of a call.
        this.YieldFramesAction(SceneObject.Destroy, 1);
    }

    void SetVolume(float volume)
    {
        StopAllRoutines();
        _playedVolume = volume;
        if (Source is { } source) source.Volume = volume;
    }

    /// <summary>From the volume that is heard now. An earlier fade, and a release that was to follow it, are called off.</summary>
    void Fade(float level, float duration, Action? onComplete)
    {
        StopAllRoutines();
        if (Source is not { } source) return;
        StartRoutine(GTween.FloatAnim(value => source.Volume = value, source.Volume, level, duration, EasingType.Linear, onComplete: onComplete));
    }
}
