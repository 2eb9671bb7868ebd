using System.Numerics;

namespace Core.Cameras.Motion;

public interface ICameraZoomer
{
    /// <summary>Goes to the default zoom of the new parameters.</summary>
    void SetZoomParameters(ICameraZoomParameters? value);

    void ResetZoom();
    float GetZoom();
    float GetZoomRelative();

    /// <summary>0 to 1 within the range.</summary>
    float GetZoomNormalized();

    /// <inheritdoc cref="ICameraFacade.ChangeZoom"/>
    void ChangeZoom(float delta);

    /// <summary>Glides there.</summary>
    void SetZoom(float targetZoom, bool clampToBorders);

    /// <summary>Zooms at once and ends any glide.</summary>
    void SetZoomValue(float targetZoom);

    Vector2 GetZoomRange();
    void ResetToDefault();
}

public interface ICameraZoomEvents;
