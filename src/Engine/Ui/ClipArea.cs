namespace Engine;

/// <summary>Nothing below this object is drawn or hit outside its rectangle.</summary>
public sealed class ClipArea : Component
{
    /// <summary>What lies below is also seen around the screen where the window is larger.</summary>
    public bool GoesBeyondScreen { get; set; }

    /// <summary>In pixels.</summary>
    public Rect ScreenRect => RectTransform!.ScreenRect;

    /// <summary>Where things below are seen.</summary>
    /// <param name="outer">Where this object itself is seen; null everywhere.</param>
    internal Rect CutFrom(Rect? outer)
    {
        if (outer is not { } edge) return ScreenRect;
        return GoesBeyondScreen && outer == Screen.Edge ? Screen.ReachWindow(ScreenRect) : edge.Cut(ScreenRect);
    }
}
