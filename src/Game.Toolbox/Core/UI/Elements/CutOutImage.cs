namespace Core.UI.Elements;

/// <summary>Leaves its shape free in every <see cref="CutOutImage"/> that is drawn after it, up to the next mask.</summary>
public sealed class FrontImageMask : Image
{
    protected override void Show(IUiPainter painter, Rect place, Sprite sprite)
    {
        base.Show(painter, place, sprite);
        painter.Mask(place, sprite);
    }
}

/// <summary>Is not drawn where the last <see cref="FrontImageMask"/> before it stands.</summary>
public sealed class CutOutImage : Image
{
    protected override void Show(IUiPainter painter, Rect place, Sprite sprite) => painter.PictureOutsideMask(place, sprite, Color);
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
