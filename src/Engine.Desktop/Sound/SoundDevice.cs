using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The machine's sound device. It has its own thread that opens, feeds and closes it: a sound server that has gone or hangs never answers, and
/// the game must not wait for it. The thread also keeps music from stuttering while the game loads.
/// </summary>
sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>
    /// Milliseconds between two searches for a device. The pause doubles each time, because every search without a sound server leaves a file open that
    /// only the library could close: in the end the game would have too many.
    /// </summary>
    const int FirstSearchPause = 3000, LongestSearchPause = 300_000;

    /// <summary>Milliseconds between two checks whether a stream needs its next piece.</summary>
    const int FeedingPause = 100;

    /// <summary>After so many checks in a row at which no stream needed anything, the device counts as lost.</summary>
    const int MostIdleRounds = 30;

    /// <summary>
    /// After so many checks in a row at which the game was minimised, it gives the device back: while a program has one, Windows doesn't go to sleep by
    /// itself.
    /// </summary>
    const int MostUnheardRounds = 300;

    /// <summary>Steps between silence and full volume, and the milliseconds of each: a sudden change would click.</summary>
    const int FullVolume = 10, StepPause = 10;

    /// <summary>
    /// Milliseconds of sound that a sound server on Linux keeps ahead. By itself the library asks for so little that music crackles on a busy machine.
    /// </summary>
    const string KeptAhead = "60";

    /// <summary>Milliseconds that the closing game waits for the thread.</summary>
    const int Patience = 1000;

    const string ThreadName = "sound";

    /// <summary>The signal SIGWINCH. It does no harm: the game draws nothing in a terminal.</summary>
    const int WindowChanged = 28;

    static volatile bool _isCoarse;

    readonly Action _beforeClosing;
    readonly Thread _thread;
    readonly ManualResetEventSlim _isOver = new();
    readonly TaskCompletionSource _opened = new();
    readonly List<StreamVoice> _streams = [];
    volatile int _idleRounds, _unheardRounds;
    volatile bool _isHeard;
    int _volume = FullVolume;

    /// <param name="beforeClosing">Unloads all that sounds. Not called when there was no device.</param>
    /// <param name="last">Is closed first: the library has one device for the whole process. The new one is opened once the game isn't minimised.</param>
    public SoundDevice(Action beforeClosing, SoundDevice? last = null)
    {
        (_beforeClosing, _isHeard) = (beforeClosing, last is null);
        last?._isOver.Set();
        // Environment.SetEnvironmentVariable doesn't reach native libraries. What the player has set stays.
        if (OperatingSystem.IsLinux()) _ = setenv("PULSE_LATENCY_MSEC", KeptAhead, overwrite: 0);
        _thread = new(() => Serve(last?._thread)) { IsBackground = true, Name = ThreadName };
        _thread.Start();
    }

    /// <summary>Done once there is a device. Before that the library must not be asked for any sound.</summary>
    public Task Opened => _opened.Task;

    public bool IsAnswering => _idleRounds < MostIdleRounds;

    /// <summary>
    /// Windows takes the device from the library, above all when it wakes up, and on Linux the sound server may be started anew. The library doesn't ask
    /// for a device again by itself. One that is to be given back counts as lost too. Never on macOS, where the library may hang when it closes a device.
    /// </summary>
    public bool IsLost => !OperatingSystem.IsMacOS() && (!IsAnswering || _unheardRounds > MostUnheardRounds);

    public bool IsHeard { set => _isHeard = value; }

    public void Add(StreamVoice stream)
    {
        lock (_streams) _streams.Add(stream);
    }

    /// <summary>After this call the thread no longer feeds the stream.</summary>
    public void Remove(StreamVoice stream)
    {
        lock (_streams) _streams.Remove(stream);
    }

    public void Dispose()
    {
        _isOver.Set();
        _thread.Join(Patience);
    }

    void Serve(Thread? last)
    {
        last?.Join();
        while (!_isHeard)
            if (_isOver.Wait(FeedingPause)) return;
        SilenceDriver();
        for (int pause = FirstSearchPause; !TryOpen(takesCoarse: pause > 8 * FirstSearchPause); pause = Math.Min(2 * pause, LongestSearchPause))
        {
            if (pause == FirstSearchPause) EngineConsole.Info("No sound device was found: the game is silent until there is one.");
            if (_isOver.Wait(pause)) return;
        }
        _opened.SetResult();
        while (!_isOver.Wait(FeedingPause))
        {
            SlideTo(_isHeard ? FullVolume : 0);
            FeedStreams();
            _unheardRounds = _isHeard ? 0 : _unheardRounds + 1;
        }
        SlideTo(0);
        _beforeClosing();
        Close();
    }

    /// <summary>
    /// The library waits for its own thread, and that thread waits for ever for a sound server that has gone. Only a signal that has a handler ends its wait.
    /// </summary>
    static void Close()
    {
        using var handler = OperatingSystem.IsLinux() ? PosixSignalRegistration.Create(PosixSignal.SIGWINCH, _ => { }) : null;
        using var waking = OperatingSystem.IsLinux() ? new Timer(_ => WakeLibrary(), null, FeedingPause, FeedingPause) : null;
        Raylib.CloseAudioDevice();
    }

    /// <summary>On Linux the library's thread has the same name as the thread that opened the device. That one gets the signal too, and doesn't mind.</summary>
    static void WakeLibrary()
    {
        try
        {
            foreach (string thread in Directory.GetDirectories("/proc/self/task"))
                if (File.ReadAllText($"{thread}/comm").TrimEnd() == ThreadName)
                    _ = tgkill(Environment.ProcessId, int.Parse(Path.GetFileName(thread), CultureInfo.InvariantCulture), WindowChanged);
        }
        catch (Exception error) when (error is IOException or EntryPointNotFoundException) { }
    }

    /// <summary>
    /// On Linux the game may be the first program that needs the sound server, which then starts and doesn't know its devices yet. The library takes
    /// 8 bits for want of better, and everything hisses: such a device is given back, and a later search finds the right one. After 45 seconds it is taken:
    /// then there is nothing better.
    /// </summary>
    static bool TryOpen(bool takesCoarse)
    {
        _isCoarse = false;
        Raylib.SetTraceLogCallback(&NoteFormat);
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(null);
        if (!Raylib.IsAudioDeviceReady()) return false;
        if (_isCoarse && !takesCoarse)
        {
            Close();
            return false;
        }
        Raylib.SetAudioStreamBufferSizeDefault(StreamVoice.PieceLength);
        return true;
    }

    /// <summary>Only the library's log tells the format. Other threads' lines come here too.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void NoteFormat(int level, sbyte* format, sbyte* arguments)
    {
        if (MemoryMarshal.CreateReadOnlySpanFromNullTerminated((byte*)format).StartsWith("    > Format:"u8))
            _isCoarse |= Logging.GetLogMessage((nint)format, (nint)arguments).EndsWith("8-bit Unsigned Integer");
    }

    void FeedStreams()
    {
        bool isIdle;
        lock (_streams)
        {
            isIdle = _streams.Count > 0;
            foreach (var stream in _streams) isIdle &= !stream.Feed();
        }
        _idleRounds = isIdle ? _idleRounds + 1 : 0;
        // On macOS no new device is opened: this one may hang, and the library has only one for the whole process.
        if (_idleRounds == MostIdleRounds && !IsLost) EngineConsole.Warning("The sound device no longer answers. Should the game stay silent, start it anew.");
    }

    void SlideTo(int volume)
    {
        while (_volume != volume)
        {
            _volume += Math.Sign(volume - _volume);
            Raylib.SetMasterVolume((float)_volume / FullVolume);
#pragma warning disable RS0030 // This thread has nothing else to do.
            Thread.Sleep(StepPause);
#pragma warning restore RS0030
        }
    }

    /// <summary>Without a device the sound system of Linux writes thirty lines to the error stream.</summary>
    static void SilenceDriver()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { snd_lib_error_set_handler(&Ignore); }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException) { }
    }

    [DllImport("libc")]
    static extern int setenv(string name, string value, int overwrite);

    [DllImport("libc")]
    static extern int tgkill(int process, int thread, int signal);

    [DllImport("libasound.so.2")]
    static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }
}
