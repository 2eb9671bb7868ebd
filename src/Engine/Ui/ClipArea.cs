namespace Engine;

/// <summary>Nothing below this object is drawn or hit outside its rectangle.</summary>
public sealed class ClipArea : Component
{
    /// <summary>In pixels.</summary>
    public Rect ScreenRect => RectTransform!.ScreenRect;
}
