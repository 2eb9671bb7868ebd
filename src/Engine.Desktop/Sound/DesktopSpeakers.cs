using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Plays clips on the machine's sound device. Without one it stays silent: the library must then not be asked for anything more.</summary>
sealed unsafe class DesktopSpeakers : ISpeakers, IDisposable
{
    /// <summary>Longer clips are fed piece by piece, as music is.</summary>
    const float LongestSound = 8;

    /// <summary>Samples of such a piece. Two of them are kept ahead.</summary>
    const int PieceLength = SoundClip.Rate / 2;

    /// <summary>Milliseconds between two looks at whether a piece is wanted.</summary>
    const int FeedingPause = 100;

    readonly bool _hasDevice;
    readonly HashSet<SoundClip> _prepared = [];
    Task _preparation = Task.CompletedTask;
    bool _isHeard = true;
    readonly Dictionary<SoundClip, Sound> _sounds = [];
    readonly List<Voice> _playing = [];
    readonly List<StreamVoice> _streams = [];
    readonly ManualResetEventSlim _isOver = new();
    Thread? _feeder;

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
        Voice voice = loop || clip.Length > LongestSound ? MakeStream(clip, loop) : new SoundVoice(Raylib.LoadSoundAlias(SoundOf(clip)));
        voice.Volume = volume;
        voice.Pitch = pitch;
        voice.Start();
        _playing.Add(voice);
        return voice;
    }

    StreamVoice MakeStream(SoundClip clip, bool loop)
    {
        var stream = new StreamVoice(clip, loop);
        lock (_streams) _streams.Add(stream);
        // A thread of its own: while the game loads, a frame may take seconds and all workers may be busy, and music would stumble.
        if (_feeder is null) (_feeder = new(FeedStreams) { IsBackground = true, Name = "music" }).Start();
        return stream;
    }

    void FeedStreams()
    {
        while (!_isOver.Wait(FeedingPause))
            lock (_streams)
                foreach (var stream in _streams) stream.Feed();
    }

    public void Update(bool isHeard)
    {
        if (_hasDevice && isHeard != _isHeard) Raylib.SetMasterVolume((_isHeard = isHeard) ? 1 : 0);
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            var voice = _playing[i];
            if (voice.IsPlaying) continue;
            Unload(voice);
            _playing.RemoveAt(i);
        }
    }

    void Unload(Voice voice)
    {
        lock (_streams)
        {
            if (voice is StreamVoice stream) _streams.Remove(stream);
            voice.Unload();
        }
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
        _isOver.Set();
        _feeder?.Join();
        foreach (var voice in _playing) Unload(voice);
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
        protected override void End() => Raylib.StopSound(sound);
        public override void Unload() => Raylib.UnloadSoundAlias(sound);
    }

    sealed class StreamVoice(SoundClip clip, bool loop) : Voice
    {
        readonly AudioStream _stream = Raylib.LoadAudioStream(SoundClip.Rate, 16, (uint)clip.Channels);
        readonly short[] _piece = new short[PieceLength * clip.Channels];
        int _next;
        volatile int _emptyPieces;

        /// <summary>With the first empty piece the last notes may still be on their way.</summary>
        public override bool IsPlaying => !IsStopped && _emptyPieces < 3;

        public override float Volume { set { if (!IsStopped) Raylib.SetAudioStreamVolume(_stream, value); } }
        public override float Pitch { set { if (!IsStopped) Raylib.SetAudioStreamPitch(_stream, value); } }

        public override void Start()
        {
            Feed();
            Raylib.PlayAudioStream(_stream);
        }

        /// <summary>Any thread may do it.</summary>
        public void Feed()
        {
            lock (_piece)
                while (IsPlaying && Raylib.IsAudioStreamProcessed(_stream))
                {
                    FillPiece();
                    fixed (short* data = _piece) Raylib.UpdateAudioStream(_stream, data, PieceLength);
                }
        }

        protected override void End() => Raylib.StopAudioStream(_stream);
        public override void Unload() => Raylib.UnloadAudioStream(_stream);

        void FillPiece()
        {
            for (int filled = 0; filled < _piece.Length;)
            {
                if (loop && _next == clip.Samples.Length) _next = 0;
                int count = Math.Min(_piece.Length - filled, clip.Samples.Length - _next);
                if (count == 0)
                {
                    Array.Clear(_piece, filled, _piece.Length - filled);
                    if (filled == 0) _emptyPieces++;
                    return;
                }
                Array.Copy(clip.Samples, _next, _piece, filled, count);
                filled += count;
                _next += count;
            }
        }
    }
}
