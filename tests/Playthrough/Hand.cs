using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Playthrough;

/// <summary>
/// Moves the real pointer and presses its real buttons, through the X server, so that everything from there to the game is tested as a player
/// uses it.
/// </summary>
sealed partial class Hand : IDisposable
{
    const uint LeftButton = 1;

    readonly nint _display = XOpenDisplay(null);

    public Hand()
    {
        if (_display == 0) throw new InvalidOperationException("There is no X server to move the pointer with.");
    }

    /// <param name="pixel">Of the game's area, from its bottom left.</param>
    public void MoveTo(System.Numerics.Vector2 pixel)
    {
        var (window, inWindow) = (Raylib.GetWindowPosition(), pixel + Screen.InWindow.Min);
        _ = XTestFakeMotionEvent(_display, -1, (int)(window.X + inWindow.X), (int)(window.Y + Raylib.GetScreenHeight() - inWindow.Y), 0);
        _ = XSync(_display, 0);
    }

    public void Press() => Button(true);
    public void Release() => Button(false);

    void Button(bool isDown)
    {
        _ = XTestFakeButtonEvent(_display, LeftButton, isDown ? 1 : 0, 0);
        _ = XSync(_display, 0);
    }

    public void Dispose() => _ = XCloseDisplay(_display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    /// <summary>Returns when the server has moved or pressed, so that the game's next look at its devices finds it.</summary>
    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, uint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, int isPress, uint delay);
}
