using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Win32;
using Raylib_cs;

namespace Engine.Desktop;

public sealed class DesktopWindow : IWindow
{
    const int FirstWidth = 540, FirstHeight = 960;
    const float ShareOfMonitor = 0.85f;

    /// <summary>Milliseconds that the game gets to finish when Windows ends it.</summary>
    const int Respite = 4000;

    /// <summary>Milliseconds that closing the window may take.</summary>
    const int Patience = 3000;

    readonly PosixSignalRegistration[] _endsOfSession;
    readonly ManualResetEventSlim _isClosed = new();
    volatile bool _asksToEnd;
    volatile string? _endedBy;
    Vector2Int _size = new(FirstWidth, FirstHeight);

    internal DesktopWindow(string title, Stream? icon)
    {
        try { StartFailure.Watch(); }
        catch (DllNotFoundException) { StartFailure.End($"its drawing library doesn't run on this system ({RuntimeInformation.RuntimeIdentifier})"); }
        // Without AlwaysRunWindow the library stops inside its event polling while minimised, and the game would never be told that it is paused.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow);
        Raylib.InitWindow(FirstWidth, FirstHeight, title);
        StartFailure.StopWatching();
        // Logging out, a kill, Ctrl+C or a closed terminal end the game like its close button: with everything saved. The game listens only from here on:
        // while a display doesn't answer, the call above waits, and only the system can end the game.
        PosixSignal[] ends = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        _endsOfSession = [.. ends.Select(end => PosixSignalRegistration.Create(end, signal =>
        {
            signal.Cancel = true;
            EndFromOutside(signal.Signal.ToString());
        }))];
        // This opens a hidden window. Before its first window a program has to say that it draws for dense screens itself, and the library says so.
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded += EndWithSession;
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 240);
        if (icon is not null) WindowIcon.Show(icon);

        var (place, size) = FirstPlace();
        Raylib.SetWindowSize(size.X, size.Y);
        Raylib.SetWindowPosition(place.X, place.Y);
        XGuard.Begin();
        // The first frame after a change of size is still drawn for the old size, so it is drawn before the window is shown.
        Raylib.BeginDrawing();
        ShowFrame();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        // An X server forgets what a hidden window showed: what lies behind would be seen through it until the game has loaded.
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        ShowFrame();
        Remember();
    }

    void EndWithSession(object sender, SessionEndedEventArgs end) => EndFromOutside("the end of the session");

    void EndFromOutside(string by)
    {
        _endedBy = by;
        _asksToEnd = true;
        if (OperatingSystem.IsWindows()) _isClosed.Wait(Respite);
    }

    /// <summary>In the middle of a monitor, and larger in pixels on a dense one, so that it looks as large as on any other.</summary>
    static (Vector2Int Place, Vector2Int Size) FirstPlace()
    {
        // Windows has put the window on the monitor where the game was started. Elsewhere it still lies on the leftmost one; the main one is the first.
        int monitor = OperatingSystem.IsWindows() ? Raylib.GetCurrentMonitor() : 0, monitorHeight = Raylib.GetMonitorHeight(monitor);
        // The sizes of macOS are measured in points already.
        float density = OperatingSystem.IsMacOS() ? 1 : float.MaxNumber(XScale.Read(), Raylib.GetWindowScaleDPI().Y);
        int height = (int)(FirstHeight * density);
        if (monitorHeight > 0) height = Math.Min(height, (int)(monitorHeight * ShareOfMonitor));
        int width = height * FirstWidth / FirstHeight;
        var corner = Raylib.GetMonitorPosition(monitor);
        int left = (int)corner.X + (Raylib.GetMonitorWidth(monitor) - width) / 2, top = (int)corner.Y + Math.Max(0, (monitorHeight - height) / 2);
        return (new(left, top), new(width, height));
    }

    /// <summary>In real pixels. On dense screens macOS measures windows, and the pointer's place, in points of several pixels.</summary>
    public Vector2Int Size
    {
        get
        {
            Vector2Int now = new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            // On Windows a minimised window has no size. If the game were laid out for that, what moves meanwhile would end far outside.
            return now is { X: > 0, Y: > 0 } ? _size = now : _size;
        }
    }

    /// <summary>The pixel at a place that the system tells: it counts from the top left, the game from the bottom left.</summary>
    internal Vector2 PixelAt(Vector2 place)
    {
        var size = Size.ToVector();
        var pixel = place * size / Vector2.Max(Vector2.One, new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        return pixel with { Y = size.Y - pixel.Y };
    }

    public bool IsFocused => Raylib.IsWindowFocused();
    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool IsCloseRequested => _asksToEnd || Raylib.WindowShouldClose();

    /// <summary>Keeps a request to close, which the library forgets when it polls the devices again.</summary>
    internal void Remember()
    {
        // Not "|=": that would undo a request which another thread makes in the same moment.
        if (Raylib.WindowShouldClose()) _asksToEnd = true;
    }

    public int FrameLimit { set => Pace.Limit = value; }

    public FramePace Pace { get; } = new();

    /// <summary>
    /// The library's own call does more: on F12 it saves a picture in the current folder, and from Ctrl+F12 on it records a film that fills the memory.
    /// </summary>
    internal static void ShowFrame()
    {
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        Raylib.PollInputEvents();
    }

    /// <summary>
    /// As far as the system lets a program do so. It brings back a minimised window too: the library's own call for that waits until the window can be
    /// seen, which on another desktop is for ever.
    /// </summary>
    internal void ComeToFront() => Raylib.SetWindowFocused();

    internal void Close()
    {
        // A window that vanishes without a word looks like a crash.
        if (_endedBy is not null) EngineConsole.Info($"The game was ended from outside, by {_endedBy}.");
        _isClosed.Set();
        foreach (var end in _endsOfSession) end.Dispose();
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded -= EndWithSession;
        // A text that was copied here goes to the desktop's clipboard manager now. The library waits for its answer, for ever if there is none.
        using var patience = new Timer(static _ => Environment.Exit(Environment.ExitCode), null, Patience, Timeout.Infinite);
        Raylib.CloseWindow();
    }
}
