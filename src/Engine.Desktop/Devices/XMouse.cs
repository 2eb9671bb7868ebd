using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Reads along on the library's connection to the X server: takes the place of the function that unpacks the mouse's events, notes each event and calls
/// that function.
/// </summary>
sealed unsafe class XMouse : MouseEvents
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
        _unpack = Replace((delegate* unmanaged<nint, nint, byte*, int>)Marshal.GetFunctionPointerForDelegate(_listener));
    }

    delegate int Unpacking(nint display, nint unpacked, byte* packed);

    /// <summary>Null where the window isn't on an X server.</summary>
    public static new XMouse? TryOpen() => XServer.Connection is var display and not 0 ? new(display) : null;

    public override void Dispose() => Replace(_unpack);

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
    delegate* unmanaged<nint, nint, byte*, int> Replace(delegate* unmanaged<nint, nint, byte*, int> function)
    {
        _ = XServer.ReplaceUnpacking(_display, Press, function);
        return XServer.ReplaceUnpacking(_display, Release, function);
    }
}
