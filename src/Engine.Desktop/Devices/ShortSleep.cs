using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Sleeps for parts of a millisecond. The runtime's own sleep knows only whole ones, and yielding for the rest would keep a core busy.</summary>
static partial class ShortSleep
{
    const uint HighResolution = 2, AllAccess = 0x1F0003, Forever = uint.MaxValue;

    /// <summary>0 before Windows 10 of 2018, and on other systems.</summary>
    static readonly nint Timer = OperatingSystem.IsWindows() ? CreateWaitableTimerExW(0, 0, HighResolution, AllAccess) : 0;

    /// <summary>Seconds by which a sleep may take longer than asked for.</summary>
    public static readonly double Slack = !OperatingSystem.IsWindows() ? 0 : Timer != 0 ? 0.0005 : 0.0015;

    public static void For(double seconds)
    {
        if (!OperatingSystem.IsWindows()) _ = usleep((uint)(seconds * 1e6) + 1);
        // Below zero the time counts from now, in ten millionths of a second.
        else if (Timer != 0 && SetWaitableTimer(Timer, (long)(seconds * -1e7) - 1, 0, 0, 0, false)) _ = WaitForSingleObject(Timer, Forever);
#pragma warning disable RS0030 // Only the end of a frame comes here: nothing else waits for its thread.
        else Thread.Sleep(TimeSpan.FromSeconds(seconds));
#pragma warning restore RS0030
    }

    [LibraryImport("libc")]
    private static partial int usleep(uint microseconds);

    [LibraryImport("kernel32")]
    private static partial nint CreateWaitableTimerExW(nint security, nint name, uint flags, uint access);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool SetWaitableTimer(nint timer, in long due, int period, nint routine, nint argument, [MarshalAs(UnmanagedType.Bool)] bool wakes);

    [LibraryImport("kernel32")]
    private static partial uint WaitForSingleObject(nint handle, uint milliseconds);
}
