using Core.Cameras;
using Core.Cameras.Motion;

namespace Client.Gameplay.RoomBuild;

/// <summary>The whole room, small as a stage: the camera stands far away with a narrow view.</summary>
public static class RoomBuildProjectConfigConsts
{
    public const string CamControlParams = "RoomBuildCamControlParams", CamZoomParams = "RoomBuildCamZoomParams", CamMoveParams = "RoomBuildCamMoveParams",
        CamRotationParams = "RoomBuildCamRotationParams";

    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [CamControlParams] = new CameraControlConfig(CameraControlTypeEnum.LocalMoveXYZoom),
        [CamZoomParams] = new ZoomParametersConfig
        {
            ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = 49, ZoomMax = 159, ZoomDefault = 129, LerpSpeed = 4, Speed = 12,
        },
        [CamMoveParams] = new MoveParametersConfig
        {
            SpeedMult = 15, LerpSpeed = 42,
            MoveBounds = new() { SoftBounds = new(-8, 8, -4, 14, 0, 0), HardBounds = new(-11, 11, -6, 16, 0, 0), SpringEaseType = nameof(Ease.OutQuad) },
        },
        [CamRotationParams] = new RotationParametersConfig { MinX = -60, MaxX = -30, MinY = -45, MaxY = -45, DefaultX = -45, DefaultY = -45, IsClamped = true },
    };
}
