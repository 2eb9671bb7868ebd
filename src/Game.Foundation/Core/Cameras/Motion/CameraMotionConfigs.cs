using System.Numerics;

namespace Core.Cameras.Motion;

// How the player's input moves the camera: one record for each kind of motion, shared by all game modes.

public sealed record CameraMoveConfig
{
    public PlatformDependentFloat Speed { get; init; } = new(0, 0, 0);
    public bool InvertX { get; init; }
    public bool InvertY { get; init; }
    public bool InvertZ { get; init; }
    public float OffsetX { get; init; }
    public float OffsetY { get; init; }
    public float OffsetZ { get; init; }

    /// <summary>Strength of the spring that pulls the camera back into its soft bounds.</summary>
    public float BoundStringStrength { get; init; }

    public float MoveSpeed => Speed.Value;
    public float DirX => InvertX ? -1 : 1;
    public float DirY => InvertY ? -1 : 1;
    public float DirZ => InvertZ ? -1 : 1;
    public Vector3 CameraOffsetDefault => new(OffsetX, OffsetY, OffsetZ);
}

public sealed record CameraRotationConfig
{
    public bool InverseX { get; init; } = true;
    public bool InverseY { get; init; } = true;
    public float SensitivityX { get; init; } = 15;
    public float SensitivityY { get; init; } = 15;
}

public sealed record CameraZoomConfig
{
    public PlatformDependentFloat ZoomSpeed { get; init; } = new(0, 0, 0);
    public bool ZoomInversed { get; init; }

    // Nothing reads these.
    public float ZoomDoubleClickMaxSqrDistance { get; init; }
    public float ZoomAutoDuration { get; init; }
    public double HoldTimeMinimum { get; init; }
}

public sealed record PlatformDependentFloat(float ValueIos, float ValueAndroid, float ValueOther)
{
    /// <summary>Desktops use the third value: turning a mouse wheel needs a different speed than pinching.</summary>
    public float Value => OperatingSystem.IsIOS() ? ValueIos : OperatingSystem.IsAndroid() ? ValueAndroid : ValueOther;
}

/// <summary>Built-in resource "Cameras/CameraSettings".</summary>
/// <param name="CameraMasterTemplate">Makes the camera's rig, which holds an <see cref="ICameraView"/>.</param>
public sealed record CameraSettings(Template CameraMasterTemplate, CameraZoomSettings CameraZoomSettings);

/// <param name="ZoomSpeedCurve">Factor on the zoom speed, depending on where in its range the zoom is. Only used for orthographic zoom.</param>
public sealed record CameraZoomSettings(Curve ZoomSpeedCurve);
