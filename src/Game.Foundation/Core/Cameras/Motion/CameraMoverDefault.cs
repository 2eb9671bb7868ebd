using System.Numerics;
using Services.Configuration;

namespace Core.Cameras.Motion;

public interface ICameraMover : IDisposable
{
    /// <summary>Nothing reads it: <see cref="ICameraFacade.IsMoveControlable"/> counts.</summary>
    bool IsControlable { get; set; }

    float CustomSpeedMult { get; set; }
    float TotalSpeedMult { get; }

    /// <summary>Setting it moves the camera at once and ends any glide.</summary>
    Vector3 ActualCameraPosition { get; set; }

    Vector3 CurrentCoords { get; }

    /// <summary>-1 for each axis that moves against the input, else 1.</summary>
    Vector3 InvertedAxis { get; }

    void ResetToDefault();

    /// <summary>Glides there.</summary>
    void SetCameraPosition(Vector3 position);

    /// <inheritdoc cref="ICameraFacade.MoveCamera"/>
    void MoveCamera(Vector3 moveDir);

    void SetMoveParameters(ICameraMoveParameters? parameters);
}

public sealed class CameraMoverDefault : ICameraMover
{
    /// <summary>
    /// When the target is nearer than this, the camera jumps there; nobody sees the difference. Otherwise a camera that follows something would never
    /// come to rest, and the whole world would be drawn anew in every frame.
    /// </summary>
    const float Arrived = 0.004f;

    readonly IConfigProxy<CameraMoveConfig> _config;
    readonly ICameraView _view;
    readonly ICameraMoveParameters _defaultParameters;
    readonly Lerper<Vector3> _lerper;
    ICameraMoveParameters? _parameters;

    public CameraMoverDefault(
        IConfigProxy<CameraMoveConfig> config, ICameraView view, ICameraMoveParameters defaultParameters, IFrameTickEvents lifecycle)
    {
        (_config, _view, _defaultParameters) = (config, view, defaultParameters);
        _lerper = new(lifecycle, () => Parameters.LerpSpeed, () => Parameters.UseLerp, Lerper.Lerp, position => _view.MoveHandler.Position = position);
        ActualCameraPosition = config.Config.CameraOffsetDefault;
    }

    public bool IsControlable { get; set; } = true;
    public float CustomSpeedMult { get; set; } = 1;
    public float TotalSpeedMult => CustomSpeedMult * _config.Config.MoveSpeed * Parameters.SpeedMult;

    public Vector3 ActualCameraPosition
    {
        get => _view.MoveHandler.Position;
        set
        {
            _lerper.Stop();
            _view.MoveHandler.Position = value;
        }
    }

    public Vector3 CurrentCoords => _view.MoveHandler.Position;
    public Vector3 InvertedAxis => new(_config.Config.DirX, _config.Config.DirY, _config.Config.DirZ);

    ICameraMoveParameters Parameters => _parameters ?? _defaultParameters;

    public void ResetToDefault() => SetCameraPosition(_parameters?.EnterCoordsOrNull ?? CurrentCoords);

    public void SetCameraPosition(Vector3 position)
    {
        if (Vector3.Distance(ActualCameraPosition, position) < Arrived) ActualCameraPosition = position;
        else _lerper.Update(ActualCameraPosition, position);
    }

    // Counts from the target of the current glide, so that nothing of a quick drag is lost.
    public void MoveCamera(Vector3 moveDir) =>
        SetCameraPosition((_lerper.Target ?? CurrentCoords) + CameraConsts.DragStep * TotalSpeedMult * moveDir * InvertedAxis);

    public void SetMoveParameters(ICameraMoveParameters? parameters) => _parameters = parameters;

    public void Dispose() { }
}
