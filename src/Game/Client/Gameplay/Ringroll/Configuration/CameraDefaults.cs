using Core.Cameras;
using Core.Cameras.Motion;
using static Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>The board seen at rest, and the token followed on its way.</summary>
static class CameraDefaults
{
    public static void AddTo(Dictionary<string, object?> table)
    {
        table.Add(IdleCamControlParams, new CameraControlConfig(CameraControlTypeEnum.FreeMoveZoom));
        table.Add(IdleCamZoomParams, Zoom(17, 39, 8));
        table.Add(IdleCamMoveParams, Move());
        table.Add(IdleCamRotationParams, Rotation());
        table.Add(RollFollowCamZoomParams, Zoom(17, 17, 0.65f));
        table.Add(RollSmallNumberFollowCamZoomParams, Zoom(17, 17, 0.65f));
        table.Add(RollLargeNumberFollowCamZoomParams, Zoom(24, 24, 0.65f));
        table.Add(RollFollowCamMoveParams, Move());
        table.Add(RollFollowCamRotationParams, Rotation());
    }

    static ZoomParametersConfig Zoom(float min, float max, float lerpSpeed) => new()
    {
        ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = min, ZoomMax = max, ZoomDefault = max, LerpSpeed = lerpSpeed, Speed = 1,
    };

    static MoveParametersConfig Move() => new()
    {
        SpeedMult = 5, LerpSpeed = 8,
        MoveBounds = new() { SoftBounds = new(-5, 5, 0, 0, -5, 5), HardBounds = new(-7, 7, 0, 0, -7, 7), SpringEaseType = nameof(Ease.OutQuad) },
    };

    static RotationParametersConfig Rotation() => new() { MinX = -45, MaxX = -45, MinY = -45, MaxY = -45, DefaultX = -45, DefaultY = -45, IsClamped = true };
}
