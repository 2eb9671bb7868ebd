using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Keeps the game alive when something else on the X server goes away: a monitor, or a program that wanted something from the game. The next question or
/// answer to it is an error, and Xlib ends the program on errors.
/// </summary>
static unsafe partial class XGuard
{
    // Numbers of the X protocol: an error, the requests that may cause it, and where Xlib's note of an error has both.
    const int NoSuchWindow = 3, ChangeProperty = 18, GetProperty = 20, SendEvent = 25, ErrorAt = 32, RequestAt = 33;

    // The kind of event that carries messages, and where it has the message's name. The one that begins a drag also tells what is offered: whether there is a
    // longer list, and the first three entries.
    const int Message = 33, NameAt = 8, HasListAt = 16, OffersAt = 20, OffersLength = 12;

    static delegate* unmanaged<nint, byte*, int> _report;
    static delegate* unmanaged<nint, nint, byte*, int> _unpack;
    static nint _dragEnters;

    /// <summary>To be called once the window has its first place. Does nothing where it isn't on an X server.</summary>
    public static void Begin()
    {
        nint display = XServer.Connection;
        if (display == 0) return;
        // Tests open one window after the other, and the handler stays.
        if (_report == null) _report = XSetErrorHandler(&Report);
        _dragEnters = XServer.NumberOf("XdndEnter");
        _unpack = XServer.ReplaceUnpacking(display, Message, &Unpack);
        // Whenever a monitor comes, goes, sleeps or wakes, the library asks about each one. The game no longer needs them.
        try { XRRSelectInput(display, XDefaultRootWindow(display), 0); }
        // Without libXrandr the library can't ask either.
        catch (DllNotFoundException) { }
    }

    /// <summary>A program that asks for the text that was copied here may be gone before the answer comes.</summary>
    [UnmanagedCallersOnly]
    static int Report(nint display, byte* error) =>
        error[ErrorAt] == NoSuchWindow && error[RequestAt] is ChangeProperty or GetProperty or SendEvent ? 0 : _report(display, error);

    /// <summary>
    /// The library would take whatever is dragged here from other programs, and an address of more than 4,096 letters ends the game. So it hears that nothing
    /// is offered, and answers that it takes nothing. Without an answer some programs believe that their text was moved here, and delete it.
    /// </summary>
    [UnmanagedCallersOnly]
    static int Unpack(nint display, nint unpacked, byte* packed)
    {
        if (*(uint*)(packed + NameAt) == _dragEnters)
        {
            packed[HasListAt] = 0;
            new Span<byte>(packed + OffersAt, OffersLength).Clear();
        }
        return _unpack(display, unpacked, packed);
    }

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, byte*, int> XSetErrorHandler(delegate* unmanaged<nint, byte*, int> handler);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libXrandr.so.2")]
    private static partial void XRRSelectInput(nint display, nint window, int events);
}
