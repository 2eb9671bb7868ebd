using System.Numerics;

namespace Core.Input;

/// <summary>One frame of the pointer, in pixels of the screen. The arrays hold one entry for each button or finger.</summary>
public sealed class DeviceInputData
{
    /// <summary>The mouse, the one finger, or the middle of all fingers.</summary>
    public Vector2 PointerPositionScreen { get; init; }

    public bool[] ButtonsDown { get; init; } = [];
    public bool[] ButtonsHold { get; init; } = [];
    public bool[] ButtonsUp { get; init; } = [];

    /// <summary>The press that began in this frame is the second of a double tap.</summary>
    public bool[] DoubleTaps { get; init; } = [];

    /// <summary>Movement since the frame before.</summary>
    public Vector2 PointerDeltaScreen { get; init; }

    /// <summary>Turn of the wheel, or by how much two fingers moved apart.</summary>
    public float ZoomScroll { get; init; }

    public bool AnyButtonDown { get; init; }
    public bool AnyButtonHold { get; init; }
    public bool AnyButtonUp { get; init; }

    /// <summary>With a mouse 1 while its button is down.</summary>
    public int TouchesCount { get; init; }

    /// <summary>Where the press began.</summary>
    public Vector3? PointerTouchDownPositionScreen { get; init; }

    /// <summary>From the start of the press to the pointer.</summary>
    public Vector3 PointerCurrentToTouchDownScreen { get; init; }

    public override string ToString() => new InputText()
        .Line("PointerPositionScreen", PointerPositionScreen)
        .Folded("ButtonsDown", ButtonsDown)
        .Folded("ButtonsHold", ButtonsHold)
        .Folded("ButtonsUp", ButtonsUp)
        .Line("PointerDeltaScreen", PointerDeltaScreen)
        .Line("ZoomScroll", ZoomScroll)
        .Line("AnyButtonDown", AnyButtonDown)
        .Line("AnyButtonHold", AnyButtonHold)
        .Line("AnyButtonUp", AnyButtonUp)
        .Line("TouchesCount", TouchesCount)
        .Line("PointerTouchDownPositionScreen", PointerTouchDownPositionScreen)
        .Line("PointerCurrentToTouchDownScreen", PointerCurrentToTouchDownScreen)
        .ToString();
}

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
