using System.Globalization;
using System.Numerics;
using System.Text;

namespace Core.Input;

/// <summary>All that the player did with the pointer in one frame. A press over the interface is marked, never withheld.</summary>
public readonly record struct InputData
{
    public IReadOnlyCollection<Key>? KeysPressedDown { get; init; }
    public IReadOnlyCollection<Key>? KeysHold { get; init; }

    /// <summary>The second button.</summary>
    public bool ButtonHold1 { get; init; }

    public bool[]? ButtonsUp { get; init; }
    public bool[]? ButtonsDown { get; init; }
    public bool[]? ButtonsHold { get; init; }
    public bool[]? DoubleTaps { get; init; }
    public bool AnyButtonDown { get; init; }
    public bool AnyButtonUp { get; init; }
    public bool AnyButtonHold { get; init; }

    /// <summary>Real seconds since the press, while pressed and on release; else 0.</summary>
    public float HoldDuration { get; init; }

    /// <summary>After a long frame: the press was still short in the frame before. It may have ended right then, so it counts as a click.</summary>
    public bool WasShortWhenSeen { get; init; }

    /// <summary>
    /// The press began over the interface, or came <see cref="UiPointer.IsTooSoon">too soon</see> to be meant for the world: true up to its release.
    /// </summary>
    public bool IsHoverOverUIElementOnButtonDown { get; init; }

    public bool IsHoverOverUIElement { get; init; }
    public float SqrDistanceToPreviousTouch { get; init; }
    public Vector3 DeltaCoordsWorld { get; init; }
    public Vector2 PointerDeltaScreenCoords { get; init; }

    /// <inheritdoc cref="CameraBasedInput.RaycastResult"/>
    public RayHit[]? RaycastResult { get; init; }

    public int RaycastResultCount { get; init; }
    public Ray LookPointRay { get; init; }

    /// <summary>Null only before the first frame.</summary>
    public DeviceInputData? DeviceInputData { get; init; }

    public Vector3 PointerScreenCoords { get; init; }
    public Vector3 PointerWorldCoords { get; init; }
    public Vector3 PointerCurrentToTouchDownScreen { get; init; }
    public Vector3 PointerCurrentToTouchDownWorld { get; init; }
    public float ZoomDelta { get; init; }

    /// <summary>The topmost element of the interface under the pointer.</summary>
    public SceneObject? HoveredObjectUI { get; init; }

    public CameraBasedInput CameraBasedInput { get; init; }

    /// <summary>A short press ended in this frame, however the pointer moved meanwhile.</summary>
    public bool IsSimpleClick => AnyButtonUp && (!IsClickThresholdExpired || WasShortWhenSeen);

    /// <summary>The press is no longer a click, but a hold or a drag.</summary>
    public bool IsClickThresholdExpired => HoldDuration > InputConsts.CLICK_THRESHOLD;

    public BoxCollider? HoveredObject => CameraBasedInput.HoveredObject;
    public Vector3 HoveredObjectScreenCoords => CameraBasedInput.HoveredObjectScreenCoords;
    public Vector3 HoveredObjectIntersectionPoint => CameraBasedInput.HoveredObjectIntersectionPoint;
    public Vector3 TouchDownCoordsWorld => CameraBasedInput.TouchDownPositionWorld ?? Vector3.Zero;
    public bool IsHoverOverCollider => HoveredObject.Exists();

    public bool GetControllerHoldButton(int button) => button switch
    {
        0 => AnyButtonHold,
        1 => ButtonHold1,
        _ => false,
    };

    public bool GetControllerUpButton(int button) => button switch
    {
        0 => AnyButtonUp,
        1 => ButtonHold1,
        _ => false,
    };

    public bool KeyIsHold(Key key) => KeysHold?.Contains(key) ?? false;
    public bool KeyIsPressedDown(Key key) => KeysPressedDown?.Contains(key) ?? false;
    public bool KeyIsHoldAny(IReadOnlyCollection<Key> keys) => KeysHold?.Any(keys.Contains) ?? false;

    public override string ToString() => new InputText("InputData")
        .Sequence("KeysPressedDown", KeysPressedDown)
        .Sequence("KeysHold", KeysHold)
        .Line("IsSimpleClick", IsSimpleClick)
        .Line("AnyButtonDown", AnyButtonDown)
        .Line("ButtonHold1", ButtonHold1)
        .Sequence("ButtonsUp", ButtonsUp)
        .Sequence("ButtonsDown", ButtonsDown)
        .Sequence("ButtonsHold", ButtonsHold)
        .Sequence("DoubleTaps", DoubleTaps)
        .Line("AnyButtonUp", AnyButtonUp)
        .Line("AnyButtonHold", AnyButtonHold)
        .Line("HoldDuration", HoldDuration)
        .Line("IsHoverOverUIElement", IsHoverOverUIElement)
        .Line("HoveredObject", HoveredObject)
        .Line("HoveredObjectScreenCoords", HoveredObjectScreenCoords)
        .Line("HoveredObjectIntersectionPoint", HoveredObjectIntersectionPoint)
        .Line("SqrDistanceToPreviousTouch", SqrDistanceToPreviousTouch)
        .Line("DeltaCoordsWorld", DeltaCoordsWorld)
        .Line("PointerDeltaScreenCoords", PointerDeltaScreenCoords)
        .Line("TouchDownCoordsWorld", TouchDownCoordsWorld)
        .Line("IsHoverOverCollider", IsHoverOverCollider)
        .Line("PointerScreenCoords", PointerScreenCoords)
        .Line("PointerWorldCoords", PointerWorldCoords)
        .Line("PointerCurrentToTouchDownScreen", PointerCurrentToTouchDownScreen)
        .Line("PointerCurrentToTouchDownWorld", PointerCurrentToTouchDownWorld)
        .Line("ZoomDelta", ZoomDelta)
        .Line("HoveredObjectUI", HoveredObjectUI)
        .Line("CameraBasedInput", CameraBasedInput)
        .ToString();
}

public static class InputConsts
{
    /// <summary>Seconds of the longest press that still counts as a click.</summary>
    public const float CLICK_THRESHOLD = 0.15f;
}

/// <summary>The input records as text for the log, a line for each value.</summary>
sealed class InputText(string start = "")
{
    readonly StringBuilder _text = new(start);

    public InputText Line(string name, object? value)
    {
        _text.Append(CultureInfo.InvariantCulture, $"{name} = {value}").Append('\n');
        return this;
    }

    public InputText Folded(string name, bool[] values)
    {
        _text.Append(name).Append(" = ");
        foreach (bool value in values) _text.Append(',').Append(value);
        _text.Append('\n');
        return this;
    }

    public InputText Sequence<T>(string name, IEnumerable<T>? values)
    {
        _text.Append(name).Append(" = ");
        foreach (var value in values ?? []) _text.Append(value).Append("  |  ");
        _text.Append('\n');
        return this;
    }

    public override string ToString() => _text.ToString();
}
