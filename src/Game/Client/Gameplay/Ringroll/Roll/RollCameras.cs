using System.Numerics;
using Client.Gameplay.Ringroll.Configuration;
using Core.Cameras.Motion;
using Services.Configuration;
using static Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>How the camera moves during a roll, and when it is over.</summary>
public sealed class RollCameras(IProjectConfigService configs)
{
    /// <summary>From this total on, the camera follows the token from farther away.</summary>
    const int LargeNumber = 9;

    readonly ICameraZoomParameters _smallNumberZoom = Zoom(RollSmallNumberFollowCamZoomParams, configs);
    readonly ICameraZoomParameters _largeNumberZoom = Zoom(RollLargeNumberFollowCamZoomParams, configs);

    public ICameraZoomParameters DiceZoom { get; } = Zoom(RollFollowCamZoomParams, configs);
    public ICameraMoveParameters FollowMove { get; } = Move(RollFollowCamMoveParams, configs);
    public ICameraRotationParameters FollowRotation { get; } = Rotation(RollFollowCamRotationParams, configs);
    public ICameraMoveParameters IdleMove { get; } = Move(IdleCamMoveParams, configs, static () => RingrollConsts.IdleCameraCoords);
    public ICameraZoomParameters IdleZoom { get; } = Zoom(IdleCamZoomParams, configs);
    public ICameraRotationParameters IdleRotation { get; } = Rotation(IdleCamRotationParams, configs);

    public ICameraZoomParameters GetWalkZoom(int diceNumbersTotal) => diceNumbersTotal >= LargeNumber ? _largeNumberZoom : _smallNumberZoom;

    static CameraZoomParameters Zoom(RingrollProjectConfigKeyEnum key, IProjectConfigService configs) =>
        new(new KeyedConfigProxy<ZoomParametersConfig>(key.ToString(), configs));

    static CameraMoveParameters Move(RingrollProjectConfigKeyEnum key, IProjectConfigService configs, Func<Vector3?>? enterPosition = null) =>
        new(new KeyedConfigProxy<MoveParametersConfig>(key.ToString(), configs), enterPosition);

    static CameraRotationParameters Rotation(RingrollProjectConfigKeyEnum key, IProjectConfigService configs) =>
        new(new KeyedConfigProxy<RotationParametersConfig>(key.ToString(), configs));
}
