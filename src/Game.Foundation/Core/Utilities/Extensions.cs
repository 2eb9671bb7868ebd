using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Core.Utilities;

public static class Extensions
{
    // ---- later -----------------------------------------------------------------------------

    /// <summary>Runs the action after this many scaled seconds; with 0, inside this call. Switching off the component's object cancels it.</summary>
    public static Routine YieldAction(this Component obj, Action? targetAction, float delay) => obj.StartRoutine(YieldActionEnumerator(targetAction, delay));

    /// <summary>Runs the action after this many frames; with 0, inside this call. Switching off the component's object cancels it.</summary>
    public static Routine YieldFramesAction(this Component obj, Action? targetAction, int delayFrames) =>
        obj.StartRoutine(YieldActionFramesEnumerator(targetAction, delayFrames));

    static IEnumerator YieldActionEnumerator(Action? targetAction, float delay)
    {
        for (float remaining = delay; remaining > 0;)
        {
            remaining -= EngineTime.Delta;
            yield return null;
        }
        targetAction?.Invoke();
    }

    static IEnumerator YieldActionFramesEnumerator(Action? targetAction, int frames)
    {
        for (int remaining = frames; remaining > 0; remaining--) yield return null;
        targetAction?.Invoke();
    }

    // ---- animations ------------------------------------------------------------------------

    /// <summary>Sets the trigger, and runs the action after the length of the clip of the same name; at once if there is no such clip.</summary>
    public static void SetTriggerAndDoAfterAnimation(this Animator? animator, string animationName, Action? actionToDo, Component coroutineHolder) =>
        DoAfterAnimation(animator, animationName, static (animator, name) => animator.SetTrigger(name), actionToDo, coroutineHolder);

    /// <summary>Plays the state, and runs the action after the length of its clip; at once if there is no such clip.</summary>
    public static void PlayAndDoAfterAnimation(this Animator? animator, string animationName, Action? actionToDo, Component coroutineHolder) =>
        DoAfterAnimation(animator, animationName, static (animator, name) => animator.Play(name), actionToDo, coroutineHolder);

    static void DoAfterAnimation(
        Animator? animator, string animationName, Action<Animator, string> start, Action? actionToDo, Component coroutineHolder)
    {
        float delay = 0;
        if (animator is { IsInitialized: true } && animator.Exists())
        {
            start(animator, animationName);
            delay = animator.GetAnimatorClipLength(animationName);
        }
        if (delay > 0) coroutineHolder.YieldAction(actionToDo, delay);
        else actionToDo?.Invoke();
    }

    /// <summary>Length in seconds of the clip with this name; else of the first one whose name contains it in any letter case; else 0.</summary>
    public static float GetAnimatorClipLength(this Animator animator, string clipName)
    {
        AnimationClip? similar = null;
        foreach (var clip in animator.Clips)
        {
            if (clip.Name == clipName) return clip.Length;
            if (similar is null && clip.Name.Contains(clipName, StringComparison.OrdinalIgnoreCase)) similar = clip;
        }
        return similar?.Length ?? 0;
    }

    public static List<string> GetAllAnimationNames(this Animator animator) => [.. animator.Clips.Select(static clip => clip.Name)];

    // ---- parents ---------------------------------------------------------------------------

    /// <summary>The object itself or the nearest one above it that matches, or null.</summary>
    public static SceneObject? TryGetParent(this SceneObject? target, Predicate<SceneObject>? matchPattern)
    {
        while (target is not null && matchPattern?.Invoke(target) == false) target = target.Transform.Parent?.SceneObject;
        return target;
    }

    /// <summary>The component on the object itself or on the nearest one above it that has one, or null.</summary>
    public static T? FindInParents<T>(this SceneObject? go) where T : class => go.OrNull()?.GetInParents<T>(includeInactive: true);

    public static bool HasInParents<T>(this SceneObject? go) where T : class => go.FindInParents<T>() is not null;

    // ---- numbers as text -------------------------------------------------------------------

    /// <summary>Also "+" for 0.</summary>
    public static string GetSignString(this int value) => GetSignString((long)value);

    /// <inheritdoc cref="GetSignString(int)"/>
    public static string GetSignString(this long value) => value < 0 ? "-" : "+";

    /// <summary>"+7", "-7", and "+" alone for 0.</summary>
    public static string ToSignedString(this int value) => ToSignedString((long)value);

    /// <inheritdoc cref="ToSignedString(int)"/>
    public static string ToSignedString(this long value) => value == 0 ? "+" : value.ToString("+0;-0", CultureInfo.InvariantCulture);

    /// <summary>0 for what is no number.</summary>
    public static float ToFloat(this string? target) => float.TryParse(target, CultureInfo.InvariantCulture, out float value) ? value : 0;

    /// <summary>Reads "(1.5, 2, 3)".</summary>
    public static Vector3 ToVector3(this string target)
    {
        string[] parts = target[1..^1].Split(',');
        return new(Part(0), Part(1), Part(2));

        float Part(int index) => float.Parse(parts[index], CultureInfo.InvariantCulture);
    }
}

public static class CollectionsExtensions
{
    /// <inheritdoc cref="LinqExtensions.Random{T}"/>
    public static TSource? RandomItem<TSource>(this IEnumerable<TSource>? source) => source.Random();
}
