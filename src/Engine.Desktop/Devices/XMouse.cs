using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Reads along on the library's connection to the X server. Xlib has a function for each kind of event, which unpacks what the server has sent: this
/// one takes its place, notes the event and calls it.
/// </summary>
sealed unsafe partial class XMouse : MouseEvents
{
    // Numbers of the X protocol: two kinds of events, and where such an event has the button and the pointer's place.
    const int Press = 4, Release = 5, ButtonAt = 1, XAt = 24, YAt = 26;

    /// <summary>Marks an event that another program has sent.</summary>
    const int Sent = 0x80;

    readonly nint _display;
    readonly Unpacking _listener;
    readonly delegate* unmanaged<nint, nint, byte*, int> _unpack;

    XMouse(nint display)
    {
        (_display, _listener) = (display, Listen);
        _unpack = (delegate* unmanaged<nint, nint, byte*, int>)Replace(Marshal.GetFunctionPointerForDelegate(_listener));
    }

    delegate int Unpacking(nint display, nint unpacked, byte* packed);

    /// <summary>Null where the window isn't on an X server.</summary>
    public static new XMouse? TryOpen()
    {
        try { return glXGetCurrentDisplay() is var display and not 0 ? new(display) : null; }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException) { return null; }
    }

    public override void Dispose() => Replace((nint)_unpack);

    int Listen(nint display, nint unpacked, byte* packed)
    {
        bool isPress = (packed[0] & ~Sent) == Press;
        int button = packed[ButtonAt];
        // The middle button comes before the right one, and the wheel is two more buttons.
        if (button is 1 or 2 or 3) Add(new(button switch { 1 => 0, 2 => 2, _ => 1 }, isPress, new(*(short*)(packed + XAt), *(short*)(packed + YAt))));
        else if (isPress && button is 4 or 5) Add(new(0, false, default, button == 4 ? 1 : -1));
        return _unpack(display, unpacked, packed);
    }

    /// <returns>The function so far. Both kinds have the same one.</returns>
    nint Replace(nint function)
    {
        _ = XESetWireToEvent(_display, Press, function);
        return XESetWireToEvent(_display, Release, function);
    }

    /// <summary>The library's connection to the X server.</summary>
    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial nint XESetWireToEvent(nint display, int kind, nint function);
}
