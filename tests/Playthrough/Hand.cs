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
    // Numbers of the X protocol.
    const uint LeftButton = 1, RightButton = 3, AnyModifier = 1 << 15, ButtonPressMask = 1 << 2;
    const int Frozen = 0, Flowing = 1, Keep = 0, Replay = 2;

    readonly nint _display = XOpenDisplay(null);
    nuint _window;
    uint _button = LeftButton;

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

    public void Click()
    {
        Press();
        Release();
    }

    /// <summary>The mouse goes to the other hand: its right button now means what the left one did, and the other way round.</summary>
    public void ChangeHands()
    {
        Span<byte> meanings = stackalloc byte[256];
        int count = XGetPointerMapping(_display, meanings, meanings.Length);
        (meanings[0], meanings[2]) = (meanings[2], meanings[0]);
        _ = XSetPointerMapping(_display, meanings, count);
        _button = _button == LeftButton ? RightButton : LeftButton;
    }

    /// <summary>Does what window managers do with a press: they look at the next one before the window under the pointer gets it.</summary>
    public void HoldBack()
    {
        _ = XQueryPointer(_display, XDefaultRootWindow(_display), out _, out _window, out _, out _, out _, out _, out _);
        _ = XGrabButton(_display, LeftButton, AnyModifier, _window, 0, ButtonPressMask, Frozen, Flowing, 0, 0);
        _ = XSync(_display, 0);
    }

    /// <summary>The window gets the press that was held back.</summary>
    public void PassOn() => Decide(Replay);

    /// <summary>The window manager keeps the press for itself, as when it moves the window.</summary>
    public void KeepBack() => Decide(Keep);

    void Decide(int what)
    {
        _ = XAllowEvents(_display, what, 0);
        _ = XUngrabButton(_display, LeftButton, AnyModifier, _window);
        _ = XSync(_display, 0);
    }

    void Button(bool isDown)
    {
        _ = XTestFakeButtonEvent(_display, _button, isDown ? 1 : 0, 0);
        _ = XSync(_display, 0);
    }

    public void Dispose() => _ = XCloseDisplay(_display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    /// <summary>Returns when the server has moved or pressed, so that the game's next look at its devices finds it.</summary>
    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XQueryPointer(
        nint display, nuint window, out nuint root, out nuint child, out int rootX, out int rootY, out int x, out int y, out uint buttons);

    [LibraryImport("libX11.so.6")]
    private static partial int XGrabButton(
        nint display, uint button, uint modifiers, nuint window, int isOwnersToo, uint events, int pointerMode, int keyboardMode, nuint confinedTo,
        nuint cursor);

    [LibraryImport("libX11.so.6")]
    private static partial int XUngrabButton(nint display, uint button, uint modifiers, nuint window);

    [LibraryImport("libX11.so.6")]
    private static partial int XAllowEvents(nint display, int mode, nuint time);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetPointerMapping(nint display, Span<byte> meanings, int length);

    [LibraryImport("libX11.so.6")]
    private static partial int XSetPointerMapping(nint display, Span<byte> meanings, int length);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, uint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, uint button, int isPress, uint delay);
}
