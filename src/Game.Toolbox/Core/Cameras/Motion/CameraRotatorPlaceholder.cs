using System.Numerics;

namespace Core.Cameras.Motion;

/// <summary>For a camera that never turns: only stores the settings.</summary>
public sealed class CameraRotatorPlaceholder : ICameraRotator
{
    public Vector3 CameraRotation { get; set; }
    public ICameraRotationParameters? Parameters { get; private set; }

    public void SetRotationParameters(ICameraRotationParameters? parameters) => Parameters = parameters;
    public void LookAroundByDelta(float deltaX, float deltaY) { }
    public void ResetToDefault() { }
}
