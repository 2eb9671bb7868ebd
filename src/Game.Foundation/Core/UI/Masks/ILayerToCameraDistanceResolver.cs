namespace Core.UI.Masks;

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
