namespace Core.Input;

/// <summary>Built-in resource "Input/InputSettings".</summary>
public sealed record InputSettings
{
    public float RaycastDistance { get; init; } = 4000;
    public float DoubleClickTreshold { get; init; } = 0.9f;
    public float SimpleClickMinDistance { get; init; } = 0.0000052f;
    public float SimpleClickMinInterval { get; init; } = 0.36f;
}

/// <summary>Built-in resource "Input/StandaloneInputDataSettings".</summary>
public sealed record StandaloneInputDataSettings
{
    /// <summary>The mouse button that acts as the pointer.</summary>
    public int InputButtonLeft { get; init; }

    public int InputButtonRight { get; init; } = 1;
    public float RaycastDistance { get; init; } = 4000;
    public string InputAxisX { get; init; } = "Mouse X";
    public string InputAxisY { get; init; } = "Mouse Y";
    public string InputScroll { get; init; } = "Mouse ScrollWheel";

    /// <summary>Seconds between the presses of a double click.</summary>
    public float DoubleClickThreshold { get; init; } = 0.28f;

    /// <summary>How much zooming one notch of the wheel asks for. At 0.15 some fifteen of them go from the far end of the dice board to the near one.</summary>
    public float ZoomPerNotch { get; init; } = 0.15f;
}
