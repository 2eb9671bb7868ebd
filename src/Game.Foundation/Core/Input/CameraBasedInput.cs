using System.Numerics;

namespace Core.Input;

/// <summary>One frame of the pointer as the camera sees it in the world. All empty while there is no camera.</summary>
public readonly record struct CameraBasedInput
{
    /// <summary>The nearest thing under the pointer.</summary>
    public BoxCollider? HoveredObject { get; init; }

    public Vector3 HoveredObjectIntersectionPoint { get; init; }

    /// <summary>From where the press began to the pointer, while pressed and on release; else zero.</summary>
    public Vector3 CurrentToTouchDownWorld { get; init; }

    /// <summary>Movement since the frame before.</summary>
    public Vector3 DeltaWorldCoords { get; init; }

    public Vector3? PointerPositionWorld { get; init; }

    /// <summary>One buffer for all frames; only the first <see cref="RaycastResultCount"/> entries are of this one.</summary>
    public RayHit[]? RaycastResult { get; init; }

    public float DeltaWorldCoordsSqrMagnitude { get; init; }
    public Vector3? TouchDownPositionWorld { get; init; }

    /// <summary>The place of the hovered thing itself, not of the hit.</summary>
    public Vector3 HoveredObjectScreenCoords { get; init; }

    public int RaycastResultCount { get; init; }
    public bool IsTouchDown { get; init; }
    public Ray LookPointRay { get; init; }
    public Vector3 CameraCoords { get; init; }

    public override string ToString() => new InputText("CAMERA BASED\n")
        .Line("HoveredObject", HoveredObject)
        .Line("HoveredObjectIntersectionPoint", HoveredObjectIntersectionPoint)
        .Line("CurrentToTouchDownWorld", CurrentToTouchDownWorld)
        .Line("DeltaWorldCoords", DeltaWorldCoords)
        .Line("PointerPositionWorld", PointerPositionWorld)
        .Line("RaycastResult", RaycastResult)
        .Line("DeltaWorldCoordsSqrMagnitude", DeltaWorldCoordsSqrMagnitude)
        .Line("TouchDownPositionWorld", TouchDownPositionWorld)
        .Line("HoveredObjectScreenCoords", HoveredObjectScreenCoords)
        .ToString();
}
