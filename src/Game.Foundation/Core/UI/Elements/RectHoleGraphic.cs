namespace Core.UI.Elements;

/// <summary>Covers its rectangle but for the place of another element, for everybody to look at. Both stand in the middle of the same parent.</summary>
public sealed class RectHoleGraphic : Component
{
    public required HoleGraphic Frame { get; init; }

    /// <summary>Without one all is covered.</summary>
    public RectTransform? Hole { get; set; }

    /// <summary>Follows the hole when that has moved.</summary>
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
