using System.Numerics;
using Services.Configuration;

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

public sealed class CameraZoomer : ICameraZoomer, ICameraZoomEvents
{
    readonly CameraZoomSettings _settings;
    readonly IConfigProxy<CameraZoomConfig> _config;
    readonly ICameraView _view;
    readonly ICameraZoomParameters _defaultParameters;
    readonly Lerper<float> _lerper;
    ICameraZoomParameters? _parameters;
    float _zoomValue;

    public CameraZoomer(
        CameraZoomSettings settings,
        IConfigProxy<CameraZoomConfig> config,
        ICameraView view,
        ICameraZoomParameters defaultParameters,
        IFrameTickEvents lifecycle)
    {
        (_settings, _config, _view, _defaultParameters) = (settings, config, view, defaultParameters);
        _lerper = new(lifecycle, () => Parameters.LerpSpeed, () => Parameters.UseLerp, Lerper.Lerp, Apply);
    }

    ICameraZoomParameters Parameters => _parameters ?? _defaultParameters;

    float ZoomSpeedMultiplier => (_config.Config.ZoomInversed ? -1 : 1) * _config.Config.ZoomSpeed.Value * (_parameters?.Speed ?? 1);

    public void SetZoomParameters(ICameraZoomParameters? value)
    {
        var before = Parameters.ZoomModeParsed;
        _parameters = value;
        ResetToDefault();
        // The modes measure the zoom differently. A glide that starts from the old mode's value would begin with a wild picture.
        if (Parameters.ZoomModeParsed != before) SetZoomValue(Parameters.Clamp(Parameters.ZoomDefault));
    }

    public void ResetToDefault()
    {
        if (_parameters is null) return;
        _view.CameraInst.IsOrthographic = _parameters.IsOrthographic;
        ResetZoom();
    }

    public void ResetZoom() => SetZoom(Parameters.ZoomDefault, clampToBorders: true);

    public Vector2 GetZoomRange() => new(Parameters.ZoomMin, Parameters.ZoomMax);
    public float GetZoomRelative() => _view.CameraInst.FieldOfView / Parameters.ZoomMax;
    public float GetZoomNormalized() => Normalize(GetZoom());

    public float GetZoom() => Parameters.ZoomModeParsed switch
    {
        ZoomModeEnum.None => 0,
        ZoomModeEnum.ByFOV => _view.CameraInst.FieldOfView,
        ZoomModeEnum.ByDistance or ZoomModeEnum.ByDistanceAndFOV => MathF.Abs(_view.ZoomHandler.LocalPosition.Z),
        ZoomModeEnum.ByOrthographicSize => _view.CameraInst.OrthographicSize,
        var mode => throw new ArgumentOutOfRangeException(nameof(mode), mode, null),
    };

    public void ChangeZoom(float delta)
    {
        // Counts from the target of the current glide, so that no notch of a quickly turned wheel is lost.
        float zoom = _lerper.Target ?? GetZoom(), change = ZoomSpeedMultiplier * delta;
        switch (Parameters.ZoomModeParsed)
        {
            case ZoomModeEnum.ByFOV:
                SetZoom(zoom - change, clampToBorders: true);
                break;
            case ZoomModeEnum.ByDistance or ZoomModeEnum.ByDistanceAndFOV:
                SetZoom(zoom + change, clampToBorders: true);
                break;
            case ZoomModeEnum.ByOrthographicSize:
                SetZoom(zoom - _settings.ZoomSpeedCurve.At(Normalize(zoom)) * change, clampToBorders: true);
                break;
        }
    }

    public void SetZoom(float targetZoom, bool clampToBorders) => _lerper.Update(_zoomValue, clampToBorders ? Parameters.Clamp(targetZoom) : targetZoom);

    public void SetZoomValue(float targetZoom)
    {
        _lerper.Stop();
        Apply(targetZoom);
    }

    void Apply(float zoom)
    {
        _zoomValue = zoom;
        var mode = Parameters.ZoomModeParsed;
        if (mode is ZoomModeEnum.ByFOV or ZoomModeEnum.ByDistanceAndFOV) _view.CameraInst.FieldOfView = zoom;
        if (mode is ZoomModeEnum.ByDistance or ZoomModeEnum.ByDistanceAndFOV) _view.ZoomHandler.LocalPosition = new(0, 0, -zoom);
        if (mode is ZoomModeEnum.ByOrthographicSize) _view.CameraInst.OrthographicSize = zoom;
    }

    float Normalize(float zoom) =>
        Parameters.ZoomMin == Parameters.ZoomMax ? 0 : Math.Clamp((zoom - Parameters.ZoomMin) / (Parameters.ZoomMax - Parameters.ZoomMin), 0, 1);
}

/// <summary>What zooming changes: the field of view, the distance, both, or the size of an orthographic picture.</summary>
public enum ZoomModeEnum
{
    None = 0,
    ByFOV = 1,
    ByDistance = 2,
    ByDistanceAndFOV = 3,
    ByOrthographicSize = 30,
}
