namespace Engine;

/// <summary>Nothing below this object is drawn or hit outside its rectangle.</summary>
public sealed class ClipArea : Component
{
    /// <summary>Where the area touches the edge of the game's screen, its content is also seen beside the screen, up to the window's edge.</summary>
    public bool GoesBeyondScreen { get; set; }

    /// <summary>In pixels.</summary>
    public Rect ScreenRect => RectTransform!.ScreenRect;

    /// <summary>The part of the screen on which things below are seen.</summary>
    /// <param name="outer">The part on which this object itself is seen; null for all of it.</param>
    internal Rect CutFrom(Rect? outer)
    {
        if (outer is not { } edge) return ScreenRect;
        return GoesBeyondScreen && outer == Screen.Edge ? Screen.ReachWindow(ScreenRect) : edge.Cut(ScreenRect);
    }
}
