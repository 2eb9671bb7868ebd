using Core.Cameras.Motion;

namespace Core.Cameras;

public enum CameraConfigKeyEnum
{
    DefaultCamRotationParams = 0,
    DefaultCamMoveParams = 1,
    DefaultCamZoomParams = 2,

    /// <summary>Nothing reads it.</summary>
    DefaultCamControlParams = 3,

    CameraRotationConfig = 4,
    CameraZoomConfig = 5,
    CameraMoveConfig = 6,
    CameraCommonConfig = 7,
}

public static class CameraConsts
{
    /// <summary>
    /// Drag speeds are configured for frames of this many seconds. They must not be multiplied by the real frame's length: in a shorter frame the
    /// pointer moves less anyway.
    /// </summary>
    public const float DragStep = 1 / 60f;

    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(CameraConfigKeyEnum.DefaultCamRotationParams)] = new RotationParametersConfig
        {
            MinX = -45, MaxX = -45, MinY = -45, MaxY = -45, DefaultX = -45, DefaultY = -45, IsClamped = true,
        },
        [nameof(CameraConfigKeyEnum.DefaultCamMoveParams)] = new MoveParametersConfig
        {
            SpeedMult = 5,
            LerpSpeed = 8,
            MoveBounds = new()
            {
                SoftBounds = new(-5, 5, 0, 0, -5, 5),
                HardBounds = new(-7, 7, 0, 0, -7, 7),
                SpringEaseType = "OutQuad",
            },
        },
        [nameof(CameraConfigKeyEnum.DefaultCamZoomParams)] = new ZoomParametersConfig
        {
            ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = 17, ZoomMax = 39, ZoomDefault = 39, LerpSpeed = 8, Speed = 1,
        },
        [nameof(CameraConfigKeyEnum.DefaultCamControlParams)] = new CameraControlConfig(CameraControlTypeEnum.FreeMoveZoom),
        [nameof(CameraConfigKeyEnum.CameraRotationConfig)] = new CameraRotationConfig
        {
            InverseX = false, InverseY = true, SensitivityX = 6.5f, SensitivityY = 15,
        },
        [nameof(CameraConfigKeyEnum.CameraZoomConfig)] = new CameraZoomConfig
        {
            ZoomSpeed = new(10, 0.05f, 10),
            ZoomInversed = true,
            ZoomDoubleClickMaxSqrDistance = 1,
            ZoomAutoDuration = 1,
            HoldTimeMinimum = 0.30000001192092896,
        },
        [nameof(CameraConfigKeyEnum.CameraMoveConfig)] = new CameraMoveConfig
        {
            Speed = new(1, 1, 2), OffsetY = 1.2f, InvertX = true, InvertY = true, InvertZ = true, BoundStringStrength = 12,
        },
        [nameof(CameraConfigKeyEnum.CameraCommonConfig)] = new CameraCommonConfig { CullingMaskLayers = ["Default", "tower"] },
    };
}

public sealed record CameraCommonConfig
{
    /// <summary>Names of the layers that the camera draws.</summary>
    public string[] CullingMaskLayers { get; init; } = [];
}

/// <summary>How the camera is controlled in a game mode. If a remote value contains an unknown name, the default is used.</summary>
public sealed record CameraControlConfig
{
    public CameraControlConfig() { }

    public CameraControlConfig(CameraControlTypeEnum controlType) => ControlType = controlType;

    public CameraControlTypeEnum ControlType { get; init; }
}
