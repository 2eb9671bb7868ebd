using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// How many times larger than usual the desktop wants its windows. Most desktops tell it through the resolution of fonts, which the library knows. Xfce has it
/// among its settings for programs, and LXQt in the environment.
/// </summary>
static unsafe partial class XScale
{
    /// <summary>Bytes from the setting's name to its value.</summary>
    const int ValueAt = 28;

    public static float Read()
    {
        nint display = XServer.Connection;
        if (display == 0) return 1;
        if (float.TryParse(Environment.GetEnvironmentVariable("GDK_SCALE"), CultureInfo.InvariantCulture, out float wanted)) return wanted > 1 ? wanted : 1;
        nint holder = XGetSelectionOwner(display, XServer.NumberOf("_XSETTINGS_S0"));
        if (holder == 0) return 1;
        _ = XGetWindowProperty(
            display, holder, XServer.NumberOf("_XSETTINGS_SETTINGS"), 0, short.MaxValue, 0, 0, out _, out _, out nint length, out _, out byte* settings);
        int name = new ReadOnlySpan<byte>(settings, (int)length).IndexOf("Gdk/WindowScalingFactor"u8);
        int scale = name < 0 ? 1 : Math.Max(1, *(int*)(settings + name + ValueAt));
        if (settings != null) _ = XFree(settings);
        return scale;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XGetSelectionOwner(nint display, nint selection);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint property, nint from, nint words, int isDeleted, nint type,
        out nint foundType, out int format, out nint length, out nint rest, out byte* value);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(byte* memory);
}
