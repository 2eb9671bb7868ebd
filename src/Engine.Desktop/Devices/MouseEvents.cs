using System.Collections.Concurrent;
using System.Numerics;

namespace Engine.Desktop;

/// <summary>
/// Hears every change of the mouse's buttons and every notch of its wheel, in order. The library only keeps how the buttons are at the end of its poll,
/// and the last notch of the wheel: it misses a tap on a touchpad, which is over by then.
/// </summary>
abstract class MouseEvents : IDisposable
{
    // A graphics driver may read the connection to the X server on a thread of its own.
    readonly ConcurrentQueue<MouseEvent> _heard = [];

    /// <summary>Null where only the library can tell.</summary>
    public static MouseEvents? TryOpen() => OperatingSystem.IsWindows() ? new WindowsMouse() : OperatingSystem.IsLinux() ? XMouse.TryOpen() : null;

    public bool TryTake(out MouseEvent next) => _heard.TryDequeue(out next);
    public abstract void Dispose();

    protected void Add(MouseEvent next) => _heard.Enqueue(next);
}

/// <summary>A button has gone down or up, or the wheel has turned.</summary>
/// <param name="Button">0 is the left one, 1 the right one, 2 the middle one.</param>
/// <param name="Place">The pixel of the window, from the top left.</param>
/// <param name="Notches">Of the wheel, away from the user positive; 0 for a button.</param>
readonly record struct MouseEvent(int Button, bool IsDown, Vector2 Place, float Notches = 0);
