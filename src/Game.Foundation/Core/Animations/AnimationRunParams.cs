using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Core.Animations.State;

/// <summary>What to play: a state, its layer, where in it to start (0 to 1), and how many seconds it takes.</summary>
public readonly record struct AnimationRunParams(string AnimationName, int Layer, float StartTime, float LengthSec)
{
    public AnimationRunParams(string animationName, float durationInSec) : this(animationName, 0, 0, durationInSec) { }

    /// <summary>The short form, with the length in whole milliseconds: "Shake.1.0.400".</summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{AnimationName}.{Layer}.{StartTime}.{MathF.Round(LengthSec * 1000)}");
}

public static class AnimationExtensions
{
    /// <summary>
    /// Reads name.layer.start.milliseconds. The dots divide the parts, so the start can only be 0 or 1. Missing parts mean layer 0, start 0 and one
    /// second; an unreadable number counts as 0.
    /// </summary>
    /// <returns>False when the text is nothing but a name.</returns>
    public static bool TrySplitAnimationName(string animationName, out AnimationRunParams run)
    {
        string[] parts = animationName.Split('.');
        run = new(parts[0], Whole(1), Share(2), parts.Length > 3 ? Whole(3) / 1000f : 1);
        return parts.Length > 1;

        int Whole(int index) =>
            index < parts.Length && int.TryParse(parts[index], NumberStyles.Any, CultureInfo.InvariantCulture, out int value) ? value : 0;
        float Share(int index) =>
            index < parts.Length && float.TryParse(parts[index], NumberStyles.Any, CultureInfo.InvariantCulture, out float value) ? value : 0;
    }

    /// <summary>The parameter itself, or null when there is none of this name.</summary>
    public static string? GetParameter(this Animator animator, string paramName) => animator.Parameters.FirstOrDefault(name => name == paramName);

    public static bool ContainsAnimationParameter(this Animator animator, string paramName) => animator.GetParameter(paramName) is not null;

    /// <summary>The clip for a text that <see cref="TrySplitAnimationName"/> can read. Its layer must have a state of that name.</summary>
    public static bool TryGetClip(this Animator? animator, string animationName, [NotNullWhen(true)] out AnimationClip? clip)
    {
        clip = null;
        TrySplitAnimationName(animationName, out var run);
        if (!animator.Exists() || !animator.HasState(run.AnimationName, run.Layer)) return false;
        foreach (var candidate in animator.Clips)
            if (candidate.Name.Equals(run.AnimationName, StringComparison.OrdinalIgnoreCase))
            {
                clip = candidate;
                return true;
            }
        return false;
    }
}

/// <summary>Common animator states. Each state has the same name as its value here.</summary>
public enum AnimationNameEnum
{
    Normal = 0,
    Disabled = 1,
    Appear = 2,
    Hide = 3,
    Intro = 4,
    Info = 5,
    Ready = 6,
    Idle = 7,
}
