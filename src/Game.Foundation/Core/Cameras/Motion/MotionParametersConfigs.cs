using Core.CoreMath;

namespace Core.Cameras.Motion;

// Where the camera may go: one record for each kind of motion, with its own values in every game mode.

public sealed record MoveParametersConfig
{
    /// <summary>Factor on the speed of dragging.</summary>
    public float SpeedMult { get; init; }

    /// <summary>How fast the camera glides to its target; 0 for at once.</summary>
    public float LerpSpeed { get; init; }

    public CameraMoveBounds? MoveBounds { get; init; }
}

public sealed record CameraMoveBounds
{
    /// <summary>Where the camera comes to rest.</summary>
    public BoundsEx SoftBounds { get; init; } = new(0, 0, 0, 0, 0, 0);

    /// <summary>How far it can be dragged.</summary>
    public BoundsEx HardBounds { get; init; } = new(0, 0, 0, 0, 0, 0);

    /// <summary>How dragging slows down between the two bounds: "OutQuad", or anything else for linear.</summary>
    public string SpringEaseType { get; init; } = "";
}

/// <summary>Degrees; x is the horizontal angle, y the vertical one.</summary>
public sealed record RotationParametersConfig
{
    public float MinX { get; init; }
    public float MaxX { get; init; }
    public float MinY { get; init; }
    public float MaxY { get; init; }
    public float DefaultX { get; init; }
    public float DefaultY { get; init; }
    public bool IsClamped { get; init; }
}

/// <summary>The zoom is a distance, a field of view in degrees or an orthographic size, by its mode.</summary>
public sealed record ZoomParametersConfig
{
    /// <summary>Name of a <see cref="ZoomModeEnum"/> value.</summary>
    public string ZoomMode { get; init; } = nameof(ZoomModeEnum.None);

    public float ZoomMin { get; init; }
    public float ZoomMax { get; init; }
    public float ZoomDefault { get; init; }

    /// <inheritdoc cref="MoveParametersConfig.LerpSpeed"/>
    public float LerpSpeed { get; init; }

    /// <summary>Factor on the speed of zooming.</summary>
    public float Speed { get; init; }

    public bool IsOrthographic { get; init; }

    /// <summary>None if the name is unknown.</summary>
    public ZoomModeEnum ZoomModeParsed => Enum.TryParse<ZoomModeEnum>(ZoomMode, ignoreCase: true, out var mode) ? mode : ZoomModeEnum.None;
}
