using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Plays clips on the machine's sound device. Without one the game is silent, and no clip's samples are computed.</summary>
sealed unsafe class DesktopSpeakers : ISpeakers, IDisposable
{
    /// <summary>Longer clips are fed piece by piece, as music is.</summary>
    const float LongestSound = 8;

    SoundDevice _device;
    readonly HashSet<SoundClip> _prepared = [];
    readonly Dictionary<SoundClip, Sound> _sounds = [];
    readonly List<Voice> _playing = [];
    Task _preparation;
    int _unpreparedCount;

    public DesktopSpeakers()
    {
        _device = new(Unload);
        _preparation = _device.Opened;
    }

    public void Prepare(SoundClip clip)
    {
        if (!_prepared.Add(clip)) return;
        Interlocked.Increment(ref _unpreparedCount);
        _preparation = _preparation.ContinueWith(_ => WorkOut(clip), TaskScheduler.Default);
    }

    void WorkOut(SoundClip clip)
    {
        try { _ = clip.Samples; }
        catch (Exception error) { EngineConsole.Error($"The sound \"{clip.Name}\" can't be made.", error); }
        // Making the clips leaves hundreds of megabytes of garbage, and the running game allocates too little to cause a collection by itself.
        if (Interlocked.Decrement(ref _unpreparedCount) == 0) GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    public IVoice? Play(SoundClip clip, float volume, float pitch, bool loop)
    {
        if (!_device.Opened.IsCompleted || (!loop && !_device.IsAnswering)) return null;
        if (!clip.IsReady)
        {
            Prepare(clip);
            return null;
        }
        if (clip.Samples.Length == 0) return null;
        Voice voice = loop || clip.Length > LongestSound ? new StreamVoice(clip, loop, _device) : new SoundVoice(Raylib.LoadSoundAlias(SoundOf(clip)));
        voice.Volume = volume;
        voice.Pitch = pitch;
        voice.Start();
        _playing.Add(voice);
        return voice;
    }

    public void Update(bool isHeard)
    {
        if (_device.IsLost) Reopen();
        _device.IsHeard = isHeard;
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            var voice = _playing[i];
            voice.Update();
            if (voice.IsPlaying) continue;
            voice.Unload();
            _playing.RemoveAt(i);
        }
    }

    /// <summary>Endless sounds begin anew once there is a device.</summary>
    void Reopen()
    {
        Unload();
        _playing.Clear();
        _sounds.Clear();
        _device = new(Unload, _device);
    }

    Sound SoundOf(SoundClip clip)
    {
        if (_sounds.TryGetValue(clip, out var sound)) return sound;
        fixed (short* data = clip.Samples)
            sound = Raylib.LoadSoundFromWave(new Wave
            {
                SampleCount = (uint)(clip.Samples.Length / clip.Channels), SampleRate = SoundClip.Rate, SampleSize = 16,
                Channels = (uint)clip.Channels, Data = data,
            });
        return _sounds[clip] = sound;
    }

    void Unload()
    {
        foreach (var voice in _playing) voice.Unload();
        foreach (var sound in _sounds.Values) Raylib.UnloadSound(sound);
    }

    public void Dispose() => _device.Dispose();
}
