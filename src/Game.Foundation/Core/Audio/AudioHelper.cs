using System.Numerics;
using Core.Coroutines;
using Core.UI;
using Core.Utilities;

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
        set => Source?.Loop = value;
    }

    public bool IsPlayingNow() => Source is { IsPlaying: true };

    public float GetPlaybackPercent() => Source is { Clip: { Length: > 0 } clip } source ? source.Time / clip.Length : 0;

    public void SetClip(SoundClip? clip) => Source?.Clip = clip;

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
        // Destroyed one frame later, because the caller may still be using it.
        this.YieldFramesAction(SceneObject.Destroy, 1);
    }

    void SetVolume(float volume)
    {
        StopAllRoutines();
        _playedVolume = volume;
        Source?.Volume = volume;
    }

    /// <summary>Starts from the current volume. Cancels an earlier fade, together with what was to happen after it.</summary>
    void Fade(float level, float duration, Action? onComplete)
    {
        StopAllRoutines();
        if (Source is not { } source) return;
        StartRoutine(GTween.FloatAnim(value => source.Volume = value, source.Volume, level, duration, EasingType.Linear, onComplete: onComplete));
    }
}

/// <summary>The sources of one key, one for each of its clips.</summary>
public sealed class AudioGroup(string key) : IDisposable
{
    readonly Dictionary<string, IAudioHelper> _helpers = [];

    public string Key { get; } = key;

    public void Add(string clipId, IAudioHelper helper) => _helpers[clipId] = helper;
    public IAudioHelper? TryGetValue(string clipId) => _helpers.GetValueOrDefault(clipId);

    public void Stop()
    {
        foreach (var helper in _helpers.Values)
            if (helper.IsLooped) helper.FadeSoundOut(destroyAfterFade: false, onFadeComplete: static faded => faded.StopSound());
            else helper.StopSound();
    }

    /// <summary>Fades the loops in or out. Other sounds just play to their end.</summary>
    public void SetState(bool isOn)
    {
        foreach (var helper in _helpers.Values)
        {
            if (!helper.IsLooped) continue;
            if (isOn) helper.FadeSoundIn();
            else helper.FadeSoundOut(destroyAfterFade: false);
        }
    }

    public void FadeSoundOut()
    {
        foreach (var helper in _helpers.Values) helper.FadeSoundOut(destroyAfterFade: false);
    }

    public void Dispose()
    {
        foreach (var helper in _helpers.Values) helper.Dispose();
    }
}

/// <summary>What a helper is needed for. Empty, because all helpers are the same so far.</summary>
public readonly record struct AudioHelperInfo;

public interface IAudioHelpersProvider
{
    /// <inheritdoc cref="IAudioHelperFactory.GetHelper"/>
    IAudioHelper? GetHelper(AudioHelperInfo info);
}

public sealed class StandardAudioHelpersProvider(IAudioHelperFactory factory) : IAudioHelpersProvider
{
    public IAudioHelper? GetHelper(AudioHelperInfo info) => factory.GetHelper();
}

public interface IAudioHelperFactory
{
    /// <summary>Null when there is no template, or it makes none.</summary>
    IAudioHelper? GetHelper();
}

public sealed class AudioHelperFactory(Template? template) : IAudioHelperFactory
{
    public IAudioHelper? GetHelper() => template?.Make().Get<IAudioHelper>();
}
