using System.Numerics;

namespace Core.Input;

/// <summary>Finds where the pointer is in the world, and what lies under it.</summary>
public interface ICameraInputDataCollector
{
    Func<Camera?>? CameraGetter { set; }

    CameraBasedInput GetCameraInput(DeviceInputData deviceInput, float holdTime);
}

public sealed class CameraInputDataCollector(float raycastDistance) : ICameraInputDataCollector
{
    readonly RayHit[] _hits = new RayHit[100];
    Vector3? _previousPosition, _pressStart;

    public Func<Camera?>? CameraGetter { private get; set; }

    public CameraBasedInput GetCameraInput(DeviceInputData deviceInput, float holdTime)
    {
        if (CameraGetter?.Invoke() is not { OrthographicSize: > 0 } camera || !camera.Exists()) return default;

        if (deviceInput.AnyButtonDown) _previousPosition = null;
        var pointer = Vector2.Clamp(deviceInput.PointerPositionScreen, Vector2.Zero, Screen.Size);
        var position = camera.ScreenToWorld(new(pointer, camera.Far));
        var delta = position - (_previousPosition ?? position);
        // When a finger is lifted, the pointer jumps to the middle of the others. This must not count as a movement.
        _previousPosition = deviceInput.AnyButtonUp ? null : position;
        // A second finger does not move the start.
        if (deviceInput is { AnyButtonDown: true, TouchesCount: <= 1 }) _pressStart = position;
        bool isPressed = deviceInput.ButtonsHold is [true, ..] || deviceInput.ButtonsUp is [true, ..];

        var ray = camera.ScreenRay(Vector2.Clamp(pointer, Vector2.Zero, Screen.Size - Vector2.One));
        int hitCount = Rays.Cast(ray, _hits, raycastDistance);
        var nearest = hitCount > 0 ? _hits[0] : default;
        var input = new CameraBasedInput
        {
            HoveredObject = nearest.Collider,
            HoveredObjectIntersectionPoint = nearest.Point,
            CurrentToTouchDownWorld = isPressed ? position - (_pressStart ?? position) : Vector3.Zero,
            DeltaWorldCoords = delta,
            PointerPositionWorld = position,
            RaycastResult = _hits,
            DeltaWorldCoordsSqrMagnitude = delta.LengthSquared(),
            TouchDownPositionWorld = _pressStart,
            HoveredObjectScreenCoords = nearest.Collider is { } hovered ? camera.WorldToScreen(hovered.Transform.Position) : Vector3.Zero,
            RaycastResultCount = hitCount,
            LookPointRay = ray,
            CameraCoords = camera.Transform.Position,
        };
        if (deviceInput.AnyButtonUp) _pressStart = null;
        return input;
    }
}
