using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Reads the window's messages before the library does.</summary>
sealed partial class WindowsMouse : MouseEvents
{
    // Numbers of Windows. Each button has three messages: pressed, released, and pressed for the second time.
    const int Procedure = -4, FirstOfButtons = 0x201, LastOfButtons = 0x209, MessagesOfButton = 3, Released = 1, Wheel = 0x20A, Notch = 120;
    const int AsksForGestures = 0x2CC, NoPressAndHold = 1;

    readonly nint _window, _library;
    readonly Listener _listener;

    public unsafe WindowsMouse()
    {
        (_window, _listener) = ((nint)Raylib.GetWindowHandle(), Listen);
        _library = SetWindowLongPtr(_window, Procedure, Marshal.GetFunctionPointerForDelegate(_listener));
    }

    delegate nint Listener(nint window, uint message, nint first, nint second);

    public override void Dispose() => SetWindowLongPtr(_window, Procedure, _library);

    nint Listen(nint window, uint message, nint first, nint second)
    {
        // Otherwise a finger's press comes only when it is lifted, and as a right click if it was held.
        if (message == AsksForGestures) return NoPressAndHold;
        if (message is >= FirstOfButtons and <= LastOfButtons)
        {
            var (button, what) = Math.DivRem((int)message - FirstOfButtons, MessagesOfButton);
            Add(new(button, what != Released, new(Low(second), High(second))));
        }
        else if (message == Wheel && High(first) is var turn and not 0) Add(new(0, false, default, (float)turn / Notch));
        return CallWindowProc(_library, window, message, first, second);

        static short Low(nint both) => (short)both;
        static short High(nint both) => (short)(both >> 16);
    }

    /// <returns>What was there before.</returns>
    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
