namespace Core.Input;

/// <summary>Built-in resource "Input/InputSettings".</summary>
public sealed record InputSettings
{
    public float RaycastDistance { get; init; } = 4000;
    public float DoubleClickTreshold { get; init; } = 0.9f;
}

/// <summary>Built-in resource "Input/StandaloneInputDataSettings".</summary>
public sealed record StandaloneInputDataSettings
{
    /// <summary>The mouse button that acts as the pointer.</summary>
    public int InputButtonLeft { get; init; }

    /// <summary>Seconds between the presses of a double click.</summary>
    public float DoubleClickThreshold { get; init; } = 0.28f;
}
