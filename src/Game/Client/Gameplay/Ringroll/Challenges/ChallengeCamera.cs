using System.Numerics;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Cameras.Strategies;
using Core.Devices;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>Shows a challenge in the middle of the board, always from the same side.</summary>
/// <param name="mode">The keys of the settings begin with it.</param>
/// <param name="focus">What to look at, even while it moves.</param>
public sealed class ChallengeCamera(string mode, Func<Vector3> focus, ICameraService cameraService, IProjectConfigService configs)
{
    const string Control = "CamControlParams", Move = "CamMoveParams", Rotation = "CamRotationParams", Zoom = "CamZoomParams";

    readonly KeyedConfigProxy<CameraControlConfig> _control = new(mode + Control, configs);
    readonly FollowCameraControlStrategy.Params _parameters = new(
        focus,
        new CameraZoomParameters(new KeyedConfigProxy<ZoomParametersConfig>(ZoomKey(mode, DeviceUtils.MobileDeviceType), configs)),
        new CameraMoveParameters(new KeyedConfigProxy<MoveParametersConfig>(mode + Move, configs)),
        new CameraRotationParameters(new KeyedConfigProxy<RotationParametersConfig>(mode + Rotation, configs)));

    public void TakeOver() => cameraService.ActiveCamera?.ChangeControlType(_control.Config.ControlType, _parameters);

    /// <param name="phone">How far away the camera stands on a small screen.</param>
    /// <param name="tablet">How far away it stands on a large one.</param>
    public static Dictionary<string, object?> GetDefaults(string mode, float phone, float tablet) => new()
    {
        [mode + Control] = new CameraControlConfig(CameraControlTypeEnum.Follow),
        [ZoomKey(mode, MobileDeviceTypeEnum.Phone)] = At(phone),
        [ZoomKey(mode, MobileDeviceTypeEnum.Tablet)] = At(tablet),
        [mode + Move] = new MoveParametersConfig { SpeedMult = 5, LerpSpeed = 8 },
        [mode + Rotation] = new RotationParametersConfig
        {
            MinX = -45, MaxX = -45, MinY = -45, MaxY = -45, DefaultX = -45, DefaultY = -45, IsClamped = true,
        },
    };

    static string ZoomKey(string mode, MobileDeviceTypeEnum device) => DeviceUtils.AddDeviceTypeSuffix(mode + Zoom, device);

    static ZoomParametersConfig At(float distance) => new()
    {
        ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = distance, ZoomMax = distance, ZoomDefault = distance, LerpSpeed = 8, Speed = 1,
    };
}
