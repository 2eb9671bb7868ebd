using System.Numerics;
using Client.Gameplay.Ringroll.Field;
using Core.Cameras;
using Core.Cameras.Motion;
using Services.Configuration;
using static Client.Gameplay.Merge2.M2ProjectConfigKeyEnum;

namespace Client.Gameplay.Merge2;

/// <summary>Looks down on the field, which fills the part of the screen that the UI leaves free.</summary>
public sealed class M2Camera(IM2Activity activity, IProjectConfigService configs, IRingrollFieldInfoProvider fieldInfo)
{
    readonly KeyedConfigProxy<CameraControlConfig> _control = new(nameof(M2ControlParams), configs);
    readonly KeyedConfigProxy<ZoomParametersConfig> _zoom = new(nameof(M2ZoomParams), configs);
    readonly CameraMoveParameters _move = new(new KeyedConfigProxy<MoveParametersConfig>(nameof(M2MoveParams), configs), static () => Vector3.Zero);
    readonly CameraRotationParameters _rotation = new(new KeyedConfigProxy<RotationParametersConfig>(nameof(M2RotationParams), configs));

    float _fittedZoom;

    public void Enter()
    {
        if (activity.CameraService.ActiveCamera is not { } camera) return;
        camera.ChangeControlType(_control.Config.ControlType, new(
            _move, _rotation,
            new CustomCameraZoomParameters(
                () => _zoom.Config.ZoomModeParsed, GetZoomValue, GetZoomValue, GetZoomValue, () => _zoom.Config.LerpSpeed, () => _zoom.Config.LerpSpeed > 0,
                static () => 1, () => _zoom.Config.IsOrthographic)));
        Fit(camera);
    }

    /// <summary>The window may get another shape at any time.</summary>
    public void Follow()
    {
        if (activity is { IsActive: true, CameraService.ActiveCamera: { } camera } && GetZoomValue() != _fittedZoom) Fit(camera);
    }

    void Fit(ICameraFacade camera)
    {
        _fittedZoom = GetZoomValue();
        camera.ResetToDefaultImmediate();
    }

    /// <summary>Half the height of what the camera sees.</summary>
    float GetZoomValue()
    {
        var area = activity.ActivityScreenController.View!.GameplayAreaView.Size;
        return fieldInfo.FieldSize.Z / 2 * MathF.Max(1, area.X / area.Y) * Screen.Height / Screen.Width;
    }
}
