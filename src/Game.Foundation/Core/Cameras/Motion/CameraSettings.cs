namespace Core.Cameras.Motion;

/// <summary>Built-in resource "Cameras/CameraSettings".</summary>
/// <param name="CameraMasterTemplate">Makes the camera's rig, which holds an <see cref="ICameraView"/>.</param>
public sealed record CameraSettings(Template CameraMasterTemplate, CameraZoomSettings CameraZoomSettings);

/// <param name="ZoomSpeedCurve">Factor on the speed of zooming over the zoom's range, for orthographic pictures.</param>
public sealed record CameraZoomSettings(Curve ZoomSpeedCurve);
