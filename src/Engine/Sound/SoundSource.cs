namespace Engine;

/// <summary>Plays one clip at a time.</summary>
public sealed class SoundSource : Component
{
    float _volume = 1, _pitch = 1;
    double _startedAt;
    IVoice? _voice;
    bool _isEndless;

    static SoundSource() => TestReset.Register(static () => IsListening = true);

    /// <summary>False mutes everything without changing any volume.</summary>
    public static bool IsListening { get; set; } = true;

    public SoundClip? Clip { get; set; }
    public bool Loop { get; set; }

    /// <summary>0 to 1, linear.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            _voice?.Volume = _volume;
        }
    }

    /// <summary>Speed of playing; 1 is as recorded.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = MathF.Max(0.01f, value);
            _voice?.Pitch = _pitch;
        }
    }

    /// <summary>By the clock, so that it is true for as long as the clip lasts, with or without speakers.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The second of the clip that is being heard.</summary>
    public float Time => !IsPlaying ? 0 : Loop && Clip is { Length: > 0 } clip ? Played % clip.Length : Played;

    /// <summary>Seconds since it began, at the speed of the clip.</summary>
    float Played => (float)(EngineTime.RealNow - _startedAt) * _pitch;

    /// <summary>From the beginning. A clip that is not ready yet is left out, as it would come too late; a loop begins as soon as it can.</summary>
    public void Play()
    {
        Leave();
        if (Clip is null) return;
        IsPlaying = true;
        _startedAt = EngineTime.RealNow;
        Start();
    }

    public void Stop()
    {
        IsPlaying = false;
        _voice?.Stop();
        _voice = null;
    }

    /// <summary>A clip that ends by itself is left to play to its end beside the next one: cutting it off would click.</summary>
    void Leave()
    {
        if (!_isEndless) _voice = null;
        Stop();
    }

    void Start()
    {
        _isEndless = Loop;
        _voice = EngineHost.Current.Platform.Speakers.Play(Clip!, _volume, _pitch, Loop);
        if (_voice is not null) _startedAt = EngineTime.RealNow;
    }

    protected override void OnUpdate(float delta)
    {
        if (!IsPlaying || Clip is null) return;
        if (!Loop && Played >= Clip.Length) Leave();
        else if (Loop && _voice is not { IsPlaying: true }) Start();
    }

    protected override void OnDisabled() => Stop();
}
