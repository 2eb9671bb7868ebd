using System.Numerics;

namespace Engine;

/// <summary>
/// The area of the window in which the game is played, in pixels from its own bottom left. It is as high as the window and at most 3:4 wide.
/// On both sides of it the world is still seen, but there is nothing to read, and only what fills the whole window can be pressed.
/// </summary>
public static class Screen
{
    const float Widest = 3f / 4;

    public static int Width => Area.X2 - Area.X1;
    public static int Height => Area.Y2 - Area.Y1;
    public static Vector2 Size => new(Width, Height);

    /// <summary>Dots per inch, as if the area were the 6-inch screen of a phone: the game is laid out for one.</summary>
    public static float Dpi => MathF.Sqrt((float)Width * Width + (float)Height * Height) / 6;

    /// <summary>The window is minimised: what needs the player's eyes has to wait.</summary>
    public static bool IsHidden => EngineHost.Current.Platform.Window.IsMinimised;

    /// <summary>The part without notches or bars of the system: on a desktop all of it.</summary>
    public static Rect SafeArea => new(Vector2.Zero, Size);

    /// <summary>Where the area lies in the window.</summary>
    public static Rect InWindow => new(Area.X1, Area.Y1, Width, Height);

    /// <summary>The whole window, in pixels from the area's bottom left.</summary>
    public static Rect Window
    {
        get
        {
            var size = EngineHost.Current.Platform.Window.Size;
            return new(-Area.X1, -Area.Y1, size.X, size.Y);
        }
    }

    /// <summary>Where the area ends within the window; null where it fills all of it.</summary>
    internal static Rect? Edge => Window.Size == Size ? null : SafeArea;

    /// <summary>Extends a rectangle to the window's edge on each side where it touches the edge of the area.</summary>
    internal static Rect ReachWindow(Rect own)
    {
        Rect edge = SafeArea, window = Window;
        Vector2 min = new(Reach(own.X, edge.X, window.X), Reach(own.Y, edge.Y, window.Y));
        Vector2 max = new(Reach(own.MaxX, edge.MaxX, window.MaxX), Reach(own.MaxY, edge.MaxY, window.MaxY));
        return new(min, max - min);

        static float Reach(float side, float edge, float window) => MathF.Abs(side - edge) < 1 ? window : side;
    }

    static (int X1, int Y1, int X2, int Y2) Area
    {
        get
        {
            var window = EngineHost.Current.Platform.Window.Size;
            int width = Math.Max(1, Math.Min(window.X, (int)(window.Y * Widest)));
            int x = (window.X - width) / 2;
            return (x, 0, x + width, Math.Max(1, window.Y));
        }
    }
}
