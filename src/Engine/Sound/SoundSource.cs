namespace Engine;

/// <summary>Plays one clip at a time.</summary>
public sealed class SoundSource : Component
{
    float _volume = 1, _pitch = 1;
    double _startedAt;
    IVoice? _voice;

    /// <summary>Switched off, nobody hears anything, and no volume is touched.</summary>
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
            Refresh();
        }
    }

    /// <summary>Speed of playing; 1 is as recorded.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = MathF.Max(0.01f, value);
            if (_voice != null) _voice.Pitch = _pitch;
        }
    }

    /// <summary>By the clock, so that it is true for as long as the clip lasts, with or without speakers.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds of the clip that have been heard.</summary>
    public float Time => IsPlaying ? (float)(EngineTime.RealNow - _startedAt) * _pitch : 0;

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null) return;
        _startedAt = EngineTime.RealNow;
        IsPlaying = true;
        _voice = EngineHost.Current.Platform.Speakers.Play(Clip, IsListening ? _volume : 0, _pitch, Loop);
    }

    public void Stop()
    {
        IsPlaying = false;
        _voice?.Stop();
        _voice = null;
    }

    void Refresh()
    {
        if (_voice != null) _voice.Volume = IsListening ? _volume : 0;
    }

    protected override void OnUpdate(float delta)
    {
        if (!IsPlaying) return;
        Refresh();
        if (!Loop && Clip != null && Time >= Clip.Length) Stop();
    }

    protected override void OnDisabled() => Stop();
}
