using System.Numerics;
using Services.Configuration;

namespace Core.Cameras.Motion;

public interface ICameraRotator
{
    /// <inheritdoc cref="ICameraFacade.CameraRotation"/>
    Vector3 CameraRotation { get; set; }

    void SetRotationParameters(ICameraRotationParameters? parameters);
    void LookAroundByDelta(float deltaX, float deltaY);
    void ResetToDefault();
}

public sealed class CameraRotator : ICameraRotator
{
    readonly IConfigProxy<CameraRotationConfig> _config;
    readonly ICameraView _view;
    readonly ICameraRotationParameters _defaultParameters;
    ICameraRotationParameters? _parameters;
    float _rotationHor, _rotationVert;

    public CameraRotator(IConfigProxy<CameraRotationConfig> config, ICameraView view, ICameraRotationParameters defaultParameters)
    {
        (_config, _view) = (config, view);
        _parameters = _defaultParameters = defaultParameters;
    }

    public Vector3 CameraRotation
    {
        get => new(_rotationHor, _rotationVert, 0);
        set => Apply(value.X, value.Y);
    }

    /// <summary>The vertical angle first.</summary>
    public Vector2 GetAngles() => new(_rotationVert, _rotationHor);

    public void SetRotationParameters(ICameraRotationParameters? parameters) => _parameters = parameters;

    public void LookAroundByDelta(float deltaX, float deltaY) => Apply(
        _rotationHor + (_config.Config.InverseX ? -deltaX : deltaX) * _config.Config.SensitivityX,
        _rotationVert + (_config.Config.InverseY ? -deltaY : deltaY) * _config.Config.SensitivityY);

    public void ResetToDefault()
    {
        if (_parameters is { } parameters) Apply(parameters.DefaultX, parameters.DefaultY);
    }

    void Apply(float horizontal, float vertical)
    {
        var limits = _parameters ?? _defaultParameters;
        (_rotationHor, _rotationVert) = (limits.ClampX(horizontal), limits.ClampY(vertical));
        _view.RotationHandlerX.LocalRotation = Turn(Vector3.UnitY, _rotationHor);
        _view.RotationHandlerY.LocalRotation = Turn(-Vector3.UnitX, _rotationVert);
    }

    static Quaternion Turn(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
