using System.Globalization;

namespace Core.UI.Animations;

/// <summary>What to play: a state, its layer, the share of it to start at, and the seconds it takes.</summary>
public readonly record struct AnimationRunParams(string AnimationName, int Layer, float StartTime, float LengthSec)
{
    public AnimationRunParams(string animationName, float durationInSec) : this(animationName, 0, 0, durationInSec) { }

    /// <summary>The short form, with the length in whole milliseconds: "Shake.1.0.400".</summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{AnimationName}.{Layer}.{StartTime}.{MathF.Round(LengthSec * 1000)}");
}
