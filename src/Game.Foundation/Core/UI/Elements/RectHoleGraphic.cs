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

/// <summary>Leaves its shape free in every <see cref="CutOutImage"/> that is drawn after it.</summary>
public sealed class FrontImageMask : Image
{
    protected override void Show(IUiPainter painter, Rect place, Sprite sprite, Rect part)
    {
        base.Show(painter, place, sprite, part);
        painter.Mask(place, sprite);
    }
}

/// <summary>Is not drawn where the last <see cref="FrontImageMask"/> before it stands.</summary>
public sealed class CutOutImage : Image
{
    protected override void Show(IUiPainter painter, Rect place, Sprite sprite, Rect part) => painter.PictureOutsideMask(place, sprite, Color, part);
}

public enum LayerTypeEnum
{
    NONE = 0,
    MAIN = 10,
    BACK = 20,
    OVERLAY = 30,
}

/// <summary>How far from the camera a layer is drawn.</summary>
public interface ILayerToCameraDistanceResolver
{
    float GetDistance(LayerTypeEnum layer);
}
