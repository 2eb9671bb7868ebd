using System.Numerics;
using Core.Utilities;
using Services.Storage.LocalDatabase;

namespace Core.Audio;

/// <summary>Plays sounds and music by the keys of their presets. An unknown key is logged and plays nothing.</summary>
public interface IAudioService : IService
{
    bool IsSoundOn { get; }
    bool IsMusicOn { get; }

    void PlaySound(string key, AudioRunParameters runParameters = default);

    /// <summary>Replaces the current music, unless it is the same track.</summary>
    void PlayMusic(string key);

    void StopSound(string key);
    void StopMusic();

    /// <summary>Until <see cref="ResumeMusic"/>, or until the player switches music on.</summary>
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

public sealed class AudioService : Service, IAudioService
{
    /// <summary>A sound that is asked for again within this share of its length plays on; later it starts anew.</summary>
    const float DEFAULT_CLIP_BREAK_THRESHOLD = 0.1f;

    /// <summary>Seconds that music takes to fade when it is stopped, paused or resumed. All other fades are faster.</summary>
    const float SlowFade = 2;

    /// <summary>The share of its volume that music keeps while a sound <see cref="AudioPreset.HushesMusic">hushes</see> it.</summary>
    const float HushedShare = 0.5f;

    readonly IAudioClipsProvider _clipsProvider;
    readonly IAudioHelpersProvider _helpersProvider;
    readonly AudioSettings _settings;
    readonly AudioStateHandler _musicState, _soundState;
    Dictionary<string, AudioGroup> _sounds = [];
    IAudioHelper? _music;
    /// <summary>The volume that was requested for the current track.</summary>
    float _trackVolume;
    float _musicVolume = 1;
    bool _isMusicPaused;

    /// <summary>How many sounds are hushing the music right now.</summary>
    int _hushes;

    public AudioService(
        ILocalDatabaseService localDatabase,
        ILogsService logsService,
        IAudioClipsProvider clipsProvider,
        IAudioHelpersProvider helpersProvider,
        IEventBus eventBus,
        AudioSettings settings,
        ServiceInitParams? args)
        : base(args, logsService)
    {
        (_clipsProvider, _helpersProvider, _settings) = (clipsProvider, helpersProvider, settings);
        _musicState = new(localDatabase, AudioConsts.MUSIC_STATE_KEY);
        _soundState = new(localDatabase, AudioConsts.SOUND_STATE_KEY);

        eventBus.Subscribe<AudioGameEvents.StartMusicEvent>(args => PlayMusic(args.AudioClipRequestInfo));
        eventBus.Subscribe<AudioGameEvents.PlayMusicEvent>(args => PlayMusic(args.Key));
        eventBus.Subscribe<AudioGameEvents.PlaySoundByKeyEvent>(args => PlaySound(args.Key, new(IsLooped: args.IsLooped)));
        eventBus.Subscribe<AudioGameEvents.StopSoundByKeyEvent>(args => StopSound(args.Key));
    }

    public event Action<float>? VolumeChanged;
    public event Action<bool>? MusicStateChanged;
    public event Action<bool>? SoundStateChanged;

    public bool IsSoundOn => _soundState.IsOn;
    public bool IsMusicOn => _musicState.IsOn;

    /// <summary>A factor on the volume of every track, from its next fade on.</summary>
    public float MusicVolume
    {
        get => _musicVolume;
        set
        {
            _musicVolume = value;
            VolumeChanged?.Invoke(value);
        }
    }

    protected override async Task InitAsyncInternal()
    {
        await _clipsProvider.InitAsync();
        Ready();
    }

    // ---- switches --------------------------------------------------------------------------

    public void SetSfxMutedBy(bool isMuted, AudioStateSetByEnum source)
    {
        _soundState.SetMutedBy(isMuted, source);
        SoundStateChanged?.Invoke(IsSoundOn);
        foreach (var group in _sounds.Values) group.SetState(IsSoundOn);
    }

    public void SetMusicMutedBy(bool isMuted, AudioStateSetByEnum source)
    {
        _musicState.SetMutedBy(isMuted, source);
        MusicStateChanged?.Invoke(IsMusicOn);
        if (IsMusicOn) FadeMusicIn();
        else _music?.FadeSoundOut(destroyAfterFade: false);
    }

    public void Mute() => SoundSource.IsListening = false;
    public void Unmute() => SoundSource.IsListening = true;

    // ---- sounds ----------------------------------------------------------------------------

    public void PlaySound(string key, AudioRunParameters runParameters = default)
    {
        if (GetAudioPreset(key) is not { IsTooEarly: false } preset) return;
        string? clipId = preset.GetClipById(runParameters.ClipIndex ?? preset.GetNextIndex());
        PlaySound(new AudioClipRequestInfo(
            key, clipId, runParameters.Volume ?? preset.Volume, runParameters.Pitch ?? preset.Pitch, runParameters.IsLooped ?? false,
            runParameters.Position, runParameters.Callback));
    }

    public void PlaySound(AudioClipRequestInfo info)
    {
        LogsService.Verbose($"Play sound {info}");
        if (!IsSoundOn) return;
        GetClip(info, clip =>
        {
            var playing = _sounds.GetValueOrDefault(info.Key)?.TryGetValue(clip.Name);
            if (playing is not null && playing.IsPlayingNow() && playing.GetPlaybackPercent() <= DEFAULT_CLIP_BREAK_THRESHOLD) return;
            if ((playing ?? MakeHelper(info, clip)) is not { } helper) return;

            if (!_sounds.TryGetValue(info.Key, out var group)) _sounds[info.Key] = group = new(info.Key);
            group.Add(clip.Name, helper);
            helper.Play(info.Position, info.Volume, info.Pitch, info.IsLooped);
            if (_settings.GetPreset(info.Key) is { HushesMusic: true }) HushMusicAsync(clip.Length).Forget();
            info.Success(helper);
        });
    }

    public void StopSound(string key) => _sounds.GetValueOrDefault(key)?.Stop();

    // ---- music -----------------------------------------------------------------------------

    public void PlayMusic(string key)
    {
        if (GetAudioPreset(key) is not { } preset) return;
        PlayMusic(new AudioClipRequestInfo(key, preset.GetRandomId(), preset.Volume, preset.Pitch, IsLooped: true));
    }

    public void PlayMusic(AudioClipRequestInfo request)
    {
        if (IsCurrentMusic(request.ClipId)) return;
        GetClip(request, clip =>
        {
            // Another request for the same track may have been answered first.
            if (IsCurrentMusic(clip.Name) || MakeHelper(request, clip) is not { } helper) return;
            _music?.FadeSoundOut(destroyAfterFade: true);
            (_music, _trackVolume, _isMusicPaused) = (helper, request.Volume, false);
            // Silent at first, because music may be switched off. If it is on, it fades in.
            helper.Play(request.Position, 0, request.Pitch, request.IsLooped);
            if (IsMusicOn) FadeMusicIn();
            request.Success(helper);
        });
    }

    public void StopMusic()
    {
        _music?.FadeSoundOut(destroyAfterFade: true, SlowFade);
        _music = null;
    }

    public void PauseMusic()
    {
        _isMusicPaused = true;
        _music?.FadeSoundOut(destroyAfterFade: false, SlowFade);
    }

    public void ResumeMusic()
    {
        _isMusicPaused = false;
        if (_music is null) return;
        if (!_music.IsPlayingNow()) _music.Play(Vector3.Zero, 0, 1, isLooped: true);
        if (IsMusicOn) FadeMusicIn(SlowFade);
    }

    void FadeMusicIn(float? duration = null) => _music?.FadeSoundIn(duration, _trackVolume * MusicVolume * (_hushes > 0 ? HushedShare : 1));

    async Task HushMusicAsync(float seconds)
    {
        _hushes++;
        ShowHush();
        await MainLoop.Seconds(seconds);
        _hushes--;
        ShowHush();

        void ShowHush()
        {
            if (IsMusicOn && !_isMusicPaused) FadeMusicIn();
        }
    }

    bool IsCurrentMusic(string? clipId) => _music is not null && string.Equals(_music.Id, clipId, StringComparison.OrdinalIgnoreCase);

    // ---- clips -----------------------------------------------------------------------------

    /// <summary>Does nothing.</summary>
    public void StopAllSounds() { }

    /// <summary>Forgets all clips and sources.</summary>
    public void Reset()
    {
        _clipsProvider.Reset();
        _music?.Dispose();
        _music = null;
        foreach (var group in _sounds.Values) group.Dispose();
        _sounds = [];
    }

    void GetClip(AudioClipRequestInfo info, Action<SoundClip> play) => _clipsProvider.GetAudioClip(new(info.ClipId, new(play)));

    IAudioHelper? MakeHelper(AudioClipRequestInfo info, SoundClip clip)
    {
        var helper = _helpersProvider.GetHelper(default);
        if (helper is null) return null;
        helper.Position = info.Position;
        helper.SetClip(clip);
        return helper;
    }

    AudioPreset? GetAudioPreset(string key)
    {
        if (string.IsNullOrEmpty(key))
        {
            LogsService.Warning("Audio key is empty");
            return null;
        }
        var preset = _settings.GetPreset(key);
        if (preset is null)
        {
            LogsService.Warning($"Audio preset with key {key} not found");
            MissingContent.Note("sound", key);
        }
        return preset;
    }
}

/// <summary>The reasons why a channel is muted, saved on this device.</summary>
public sealed class AudioStateHandler(ILocalDatabaseService? localDatabase, string key)
{
    public AudioStateSetByEnum State { get; private set; } = (AudioStateSetByEnum)(localDatabase?.GetInt(key, 0) ?? (int)AudioStateSetByEnum.None);

    public bool IsOn => State == 0;

    public void SetMutedBy(bool isMuted, AudioStateSetByEnum source)
    {
        if (isMuted) MuteBy(source);
        else UnmuteBy(source);
        localDatabase?.SetInt(key, (int)State);
        localDatabase?.Save();
    }

    public bool IsMutedBy(AudioStateSetByEnum source) => EnumUtils.HasFlag(State, source);

    // These two don't save the change.
    public void MuteBy(AudioStateSetByEnum source) => State = EnumUtils.AddFlag(State, source);
    public void UnmuteBy(AudioStateSetByEnum source) => State = EnumUtils.RemoveFlag(State, source);
}

/// <summary>Reasons to mute a channel, which is heard only while none of them is set. The numbers are saved, so they must not change.</summary>
[Flags]
public enum AudioStateSetByEnum
{
    None = 1,
    BySettings = 2,
    ByAppFocusOff = 4,
}
