using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Notices every press and every notch of the wheel on X11. The library only sees which buttons are down at the moment of its poll, and the last
/// notch: in a slow frame it misses a click that is over by then.
/// </summary>
sealed unsafe partial class QuickClicks : IDisposable
{
    // Numbers of the X protocol and its input extension.
    const int GenericEvent = 35, RawButtonPress = 15, RawButtonRelease = 16, AllMasterDevices = 1;

    /// <summary>Bytes of the largest event.</summary>
    const int EventLength = 192;

    // The offsets of the needed numbers in an event, and in its data.
    const int TypeAt = 0, ExtensionAt = 32, KindAt = 36, DataAt = 48, ButtonAt = 56;

    readonly nint _display;
    readonly int _extension;
    readonly bool[] _down = new bool[3];

    QuickClicks(nint display, int extension) => (_display, _extension) = (display, extension);

    /// <summary>Null where there is no X server; then the library's own readings have to do.</summary>
    public static QuickClicks? TryOpen()
    {
        if (!OperatingSystem.IsLinux()) return null;
        try
        {
            nint display = XOpenDisplay(null);
            if (display == 0) return null;
            int major = 2, minor = 2;
            if (XQueryExtension(display, "XInputExtension", out int extension, out _, out _) != 0 && XIQueryVersion(display, ref major, ref minor) == 0)
            {
                byte* wanted = stackalloc byte[4];
                wanted[RawButtonPress / 8] = 1 << RawButtonPress % 8;
                wanted[RawButtonRelease / 8] = 1 << RawButtonRelease % 8;
                var mask = new EventMask { Device = AllMasterDevices, Length = 4, Bits = wanted };
                if (XISelectEvents(display, XDefaultRootWindow(display), &mask, 1) == 0)
                {
                    _ = XFlush(display);
                    return new(display, extension);
                }
            }
            _ = XCloseDisplay(display);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { }
        return null;
    }

    /// <summary>The button was down at the last <see cref="Read"/>.</summary>
    /// <param name="button">0 is the left one, 1 the right one, 2 the middle one.</param>
    public bool IsDown(int button) => _down[button];

    /// <summary>What has happened since the last call.</summary>
    /// <param name="pressed">Marked where a button went down: left, right, middle.</param>
    /// <returns>Notches of the wheel, away from the user positive.</returns>
    public int Read(Span<bool> pressed)
    {
        int notches = 0;
        byte* found = stackalloc byte[EventLength];
        while (XPending(_display) > 0)
        {
            _ = XNextEvent(_display, found);
            if (Number(found, TypeAt) != GenericEvent || Number(found, ExtensionAt) != _extension || XGetEventData(_display, found) == 0) continue;
            bool isPress = Number(found, KindAt) == RawButtonPress;
            int button = Number(*(byte**)(found + DataAt), ButtonAt);
            XFreeEventData(_display, found);
            // For X the wheel is two more buttons, and the middle one comes before the right one.
            int index = button switch { 1 => 0, 2 => 2, 3 => 1, _ => -1 };
            if (index >= 0)
            {
                _down[index] = isPress;
                pressed[index] |= isPress;
            }
            else if (isPress) notches += button switch { 4 => 1, 5 => -1, _ => 0 };
        }
        return notches;

        static int Number(byte* record, int at) => *(int*)(record + at);
    }

    public void Dispose() => _ = XCloseDisplay(_display);

    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int major, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, byte* found);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, byte* found);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, byte* found);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nuint window, EventMask* masks, int count);
}
