using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Without a display or a monitor, or with an old OpenGL, opening the window kills the process before any exception arrives. But the library logs the reason
/// first: this class waits for that line, explains it in plain words, and ends the program.
/// </summary>
static unsafe class StartFailure
{
    /// <summary>Milliseconds after which the player is told what may keep the window from opening.</summary>
    const int Patience = 10_000;

    static Timer? _hint;

    /// <summary>The library draws through X only.</summary>
    static string NoDisplay => IsSet("DISPLAY") ? $"the display {Environment.GetEnvironmentVariable("DISPLAY")} doesn't answer"
        : IsSet("WAYLAND_DISPLAY") ? "this Wayland desktop runs without Xwayland" : "there is no display";

    /// <summary>On Linux the drivers can draw without the graphics card too, and then know a newer OpenGL.</summary>
    static string OldOpenGl => "the graphics driver lacks OpenGL 3.3"
        + (OperatingSystem.IsWindows() ? ". Install the newest driver from the maker of the graphics card. Over a remote desktop the game may not start"
        : OperatingSystem.IsLinux() && !IsSet("LIBGL_ALWAYS_SOFTWARE") ? ". Try \"LIBGL_ALWAYS_SOFTWARE=1 ./play\", which needs no graphics card" : "");

    /// <summary>
    /// So it is with some remote desktops. Drawing without the graphics card doesn't help there, but a screen inside the screen does. This one fits on
    /// a desktop of 1024x768 too, where the lower buttons of a larger one could not be reached.
    /// </summary>
    static string NoGlx => $"the display {Environment.GetEnvironmentVariable("DISPLAY")} can't show OpenGL. "
        + "Install Xephyr (on Debian and Ubuntu the package xserver-xephyr), and try \"Xephyr :9 -screen 400x700 & DISPLAY=:9 ./play\"";

    /// <summary>A display or an input method that says nothing keeps the library waiting for ever.</summary>
    static string Silence => $"The game still waits for its window. Perhaps the display {Environment.GetEnvironmentVariable("DISPLAY")} doesn't answer, "
        + "or an input method hangs. Try \"XMODIFIERS=@im=none ./play\", which needs no input method.";

    public static void Watch()
    {
        Raylib.SetTraceLogCallback(&Listen);
        if (OperatingSystem.IsLinux()) _hint = new(static _ => EngineConsole.Info(Silence), null, Patience, Timeout.Infinite);
    }

    public static void StopWatching()
    {
        _hint?.Dispose();
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
    }

    public static void End(string reason)
    {
        Alert.Show($"The game can't open its window: {reason}.");
        Environment.Exit(1);
    }

    /// <summary>These errors share a number with harmless ones. Only a failure to let go of OpenGL leaves the window whole.</summary>
    static bool IsBrokenOnWindows(string text) => text.Contains("WGL: Failed") && !text.Contains("WGL: Failed to clear");

    static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Listen(int level, sbyte* format, sbyte* arguments)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (text.StartsWith("GLFW: Failed to initialize")) End(NoDisplay);
        if (text.StartsWith("GLFW: Failed to determine Monitor")) End("no monitor is on");
        if (!text.StartsWith("GLFW: Error:")) return;
        if (text.Contains("65550")) End(NoDisplay);
        else if (text.Contains("GLX extension") || text.Contains("GLX version")) End(NoGlx);
        else if (text.Contains("65542") || text.Contains("65543") || text.Contains("65545") || IsBrokenOnWindows(text)) End(OldOpenGl);
    }
}
