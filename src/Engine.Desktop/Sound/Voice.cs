using Raylib_cs;

namespace Engine.Desktop;

/// <summary>One sound on its way through the library.</summary>
abstract class Voice : IVoice
{
    /// <summary>A stopped sound gets quieter by this share in each frame: cut off at once it would click.</summary>
    const float FadingStep = 0.1f;

    float _volume = 1, _rest = 1;
    bool _isLeaving;

    /// <summary>It has been released, so the library must not be called for it any more.</summary>
    protected bool IsOver { get; private set; }

    public bool IsPlaying => !IsOver && IsSounding;

    public float Volume
    {
        set
        {
            _volume = value;
            if (!IsOver) SetVolume(_volume * _rest);
        }
    }

    public float Pitch { set { if (!IsOver) SetPitch(value); } }

    public void Stop() => _isLeaving = true;

    public void Update()
    {
        if (!_isLeaving) return;
        _rest -= FadingStep;
        if (_rest > 0) Volume = _volume;
        else Unload();
    }

    public void Unload()
    {
        if (IsOver) return;
        IsOver = true;
        Release();
    }

    public abstract void Start();
    protected abstract bool IsSounding { get; }
    protected abstract void SetVolume(float volume);
    protected abstract void SetPitch(float pitch);
    protected abstract void Release();
}

/// <summary>A short sound, which the library has as a whole.</summary>
sealed class SoundVoice(Sound sound) : Voice
{
    public override void Start() => Raylib.PlaySound(sound);
    protected override bool IsSounding => Raylib.IsSoundPlaying(sound);
    protected override void SetVolume(float volume) => Raylib.SetSoundVolume(sound, volume);
    protected override void SetPitch(float pitch) => Raylib.SetSoundPitch(sound, pitch);
    protected override void Release() => Raylib.UnloadSoundAlias(sound);
}
