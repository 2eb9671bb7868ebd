using System.Numerics;

namespace Core.Cameras.Motion;

public interface ICameraRotator
{
    /// <inheritdoc cref="ICameraFacade.CameraRotation"/>
    Vector3 CameraRotation { get; set; }

    void SetRotationParameters(ICameraRotationParameters? parameters);
    void LookAroundByDelta(float deltaX, float deltaY);
    void ResetToDefault();
}
