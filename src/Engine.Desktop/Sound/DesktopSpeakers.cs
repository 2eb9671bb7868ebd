using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Plays clips on the machine's sound device. Without one it stays silent: the library must then not be asked for anything more.</summary>
sealed unsafe class DesktopSpeakers : ISpeakers, IDisposable
{
    /// <summary>Longer clips are fed piece by piece, as music is.</summary>
    const float LongestSound = 8;

    /// <summary>Samples of such a piece. Two of them are kept ahead, so that a frame may take half a second and music does not stumble.</summary>
    const int PieceLength = SoundClip.Rate / 2;

    readonly bool _hasDevice;
    readonly HashSet<SoundClip> _prepared = [];
    Task _preparation = Task.CompletedTask;
    bool _isHeard = true;
    readonly Dictionary<SoundClip, Sound> _sounds = [];
    readonly List<Voice> _playing = [];

    public DesktopSpeakers()
    {
        SilenceDriver();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        _hasDevice = Raylib.IsAudioDeviceReady();
        if (_hasDevice) Raylib.SetAudioStreamBufferSizeDefault(PieceLength);
        else EngineConsole.Info("No sound device was found: the game is silent.");
    }

    public void Prepare(SoundClip clip)
    {
        if (_hasDevice && _prepared.Add(clip)) _preparation = _preparation.ContinueWith(_ => WorkOut(clip), TaskScheduler.Default);
    }

    static void WorkOut(SoundClip clip)
    {
        try { _ = clip.Samples; }
        catch (Exception e) { EngineConsole.Error($"The sound \"{clip.Name}\" can't be made.", e); }
    }

    public IVoice? Play(SoundClip clip, float volume, float pitch, bool loop)
    {
        if (!_hasDevice) return null;
        if (!clip.IsReady)
        {
            Prepare(clip);
            return null;
        }
        if (clip.Samples.Length == 0) return null;
        Voice voice = loop || clip.Length > LongestSound ? new StreamVoice(clip, loop) : new SoundVoice(Raylib.LoadSoundAlias(SoundOf(clip)));
        voice.Volume = volume;
        voice.Pitch = pitch;
        voice.Start();
        _playing.Add(voice);
        return voice;
    }

    public void Update(bool isHeard)
    {
        if (_hasDevice && isHeard != _isHeard) Raylib.SetMasterVolume((_isHeard = isHeard) ? 1 : 0);
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            var voice = _playing[i];
            if (voice.Feed()) continue;
            voice.Unload();
            _playing.RemoveAt(i);
        }
    }

    Sound SoundOf(SoundClip clip)
    {
        if (_sounds.TryGetValue(clip, out var sound)) return sound;
        fixed (short* data = clip.Samples)
            sound = Raylib.LoadSoundFromWave(new Wave
            {
                SampleCount = (uint)(clip.Samples.Length / clip.Channels), SampleRate = SoundClip.Rate, SampleSize = 16, Channels = (uint)clip.Channels, Data = data,
            });
        return _sounds[clip] = sound;
    }

    /// <summary>Without a device the sound system of Linux writes thirty lines to the error stream.</summary>
    static void SilenceDriver()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { snd_lib_error_set_handler(&Ignore); }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { }
    }

    [DllImport("libasound.so.2")]
    static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    public void Dispose()
    {
        if (!_hasDevice) return;
        foreach (var voice in _playing) voice.Unload();
        foreach (var sound in _sounds.Values) Raylib.UnloadSound(sound);
        Raylib.CloseAudioDevice();
    }

    abstract class Voice : IVoice
    {
        protected bool IsStopped { get; private set; }

        public abstract bool IsPlaying { get; }
        public abstract float Volume { set; }
        public abstract float Pitch { set; }
        public abstract void Start();

        /// <summary>False when it is over.</summary>
        public abstract bool Feed();

        public abstract void Unload();

        public void Stop()
        {
            if (IsStopped) return;
            IsStopped = true;
            End();
        }

        protected abstract void End();
    }

    sealed class SoundVoice(Sound sound) : Voice
    {
        public override bool IsPlaying => !IsStopped && Raylib.IsSoundPlaying(sound);
        public override float Volume { set { if (!IsStopped) Raylib.SetSoundVolume(sound, value); } }
        public override float Pitch { set { if (!IsStopped) Raylib.SetSoundPitch(sound, value); } }
        public override void Start() => Raylib.PlaySound(sound);
        public override bool Feed() => IsPlaying;
        protected override void End() => Raylib.StopSound(sound);
        public override void Unload() => Raylib.UnloadSoundAlias(sound);
    }

    sealed class StreamVoice : Voice
    {
        readonly GCHandle _bytes;
        readonly Music _music;

        public StreamVoice(SoundClip clip, bool loop)
        {
            byte[] file = Wav.ToBytes(clip);
            // The library reads from here while it plays.
            _bytes = GCHandle.Alloc(file, GCHandleType.Pinned);
            using var type = new Utf8Buffer(".wav");
            _music = Raylib.LoadMusicStreamFromMemory(type.AsPointer(), (byte*)_bytes.AddrOfPinnedObject(), file.Length);
            _music.Looping = loop;
        }

        public override bool IsPlaying => !IsStopped && Raylib.IsMusicStreamPlaying(_music);
        public override float Volume { set { if (!IsStopped) Raylib.SetMusicVolume(_music, value); } }
        public override float Pitch { set { if (!IsStopped) Raylib.SetMusicPitch(_music, value); } }
        public override void Start() => Raylib.PlayMusicStream(_music);

        public override bool Feed()
        {
            if (!IsPlaying) return false;
            Raylib.UpdateMusicStream(_music);
            return true;
        }

        protected override void End() => Raylib.StopMusicStream(_music);

        public override void Unload()
        {
            Raylib.UnloadMusicStream(_music);
            _bytes.Free();
        }
    }
}
