namespace Core.Coroutines;

/// <summary>How a <see cref="GTween"/> spreads over its time: all but the first two begin and end gently.</summary>
public enum EasingType
{
    /// <summary>Jumps half-way.</summary>
    Step = 0,
    Linear = 1,
    Sine = 2,
    Quadratic = 3,
    Cubic = 4,
    Quartic = 5,
    Quintic = 6,
}
