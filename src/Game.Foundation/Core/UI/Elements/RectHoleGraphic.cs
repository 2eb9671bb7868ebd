namespace Core.UI.Elements;

/// <summary>
/// Covers its rectangle except for the place of another element, to draw attention to it. Both must be anchored to the middle of the same parent.
/// </summary>
public sealed class RectHoleGraphic : Component
{
    public required HoleGraphic Frame { get; init; }

    /// <summary>If there is none, everything is covered.</summary>
    public RectTransform? Hole { get; set; }

    /// <summary>To be called when the hole's element has moved.</summary>
    public void ForceRefresh()
    {
        if (!Hole.Exists())
        {
            Frame.Hole = default;
            return;
        }
        Rect own = RectTransform!.Rect, hole = Hole.Rect;
        Frame.Hole = new(own.Center + Hole.AnchoredPosition + hole.Min, hole.Size);
    }

    protected override void OnEnabled() => ForceRefresh();
}
