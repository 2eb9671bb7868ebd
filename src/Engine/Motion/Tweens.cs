using System.Numerics;

namespace Engine;

/// <summary>Verb, target, time: <c>panel.ScaleTo(1.2f, 0.3f).SetEase(Ease.OutBack)</c>.</summary>
public static class Tweens
{
    // ---- motions ---------------------------------------------------------------------------

    public static ValueTween<Vector3> MoveTo(this Transform target, Vector3 position, float seconds) =>
        new(target, seconds, () => target.Position, value => target.Position = value, position, Vector3.Lerp);

    public static ValueTween<Vector3> MoveLocalTo(this Transform target, Vector3 position, float seconds) =>
        new(target, seconds, () => target.LocalPosition, value => target.LocalPosition = value, position, Vector3.Lerp);

    public static ValueTween<float> MoveLocalXTo(this Transform target, float x, float seconds) => new(
        target, seconds, () => target.LocalPosition.X, value => target.LocalPosition = target.LocalPosition with { X = value }, x, Mix);

    public static ValueTween<float> MoveLocalYTo(this Transform target, float y, float seconds) => new(
        target, seconds, () => target.LocalPosition.Y, value => target.LocalPosition = target.LocalPosition with { Y = value }, y, Mix);

    public static ValueTween<float> MoveLocalZTo(this Transform target, float z, float seconds) => new(
        target, seconds, () => target.LocalPosition.Z, value => target.LocalPosition = target.LocalPosition with { Z = value }, z, Mix);

    /// <summary>Moves a thing on a canvas, in units of the canvas.</summary>
    public static ValueTween<Vector2> SlideTo(this RectTransform target, Vector2 anchoredPosition, float seconds) =>
        new(target, seconds, () => target.AnchoredPosition, value => target.AnchoredPosition = value, anchoredPosition, Vector2.Lerp);

    public static ValueTween<Vector3> ScaleTo(this Transform target, Vector3 scale, float seconds) =>
        new(target, seconds, () => target.LocalScale, value => target.LocalScale = value, scale, Vector3.Lerp);

    public static ValueTween<Vector3> ScaleTo(this Transform target, float scale, float seconds) => target.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Turns to this rotation the shortest way.</summary>
    public static ValueTween<Quaternion> TurnTo(this Transform target, Quaternion rotation, float seconds) =>
        new(target, seconds, () => target.LocalRotation, value => target.LocalRotation = value, rotation, Quaternion.Slerp);

    /// <summary>Each angle runs by itself from its present value, so that 0 to 270 is a spin of three quarters.</summary>
    public static ValueTween<Vector3> SpinTo(this Transform target, Vector3 degrees, float seconds) =>
        new(target, seconds, () => target.LocalEuler, value => target.LocalEuler = value, degrees, Vector3.Lerp);

    /// <summary>Moves straight to a point of the world, with a parabola on top for each jump. A negative height dips.</summary>
    public static ValueTween<float> JumpTo(this Transform target, Vector3 position, float height, int jumps, float seconds)
    {
        Vector3? start = null;
        return new(target, seconds, static () => 0, share =>
        {
            var from = start ??= target.Position;
            float step = share * Math.Max(1, jumps) % 1;
            target.Position = Vector3.Lerp(from, position, share) + Vector3.UnitY * (share >= 1 ? 0 : 4 * height * step * (1 - step));
        }, 1, Mix);
    }

    /// <summary>Swings the scale, which ends where it was before, even if several punches overlap.</summary>
    public static ValueTween<float> PunchScale(this Transform target, Vector3 amount, float seconds, int swings = 10)
    {
        float shown = 0;
        var punch = new ValueTween<float>(target, seconds, static () => 0, share =>
        {
            float swing = share >= 1 ? 0 : (1 - share) * MathF.Sin(share * swings * MathF.PI / 2);
            target.LocalScale += amount * (swing - shown);
            shown = swing;
        }, 1, Mix);
        punch.UseEase(Ease.Linear);
        return punch;
    }

    public static ValueTween<float> FadeTo(this CanvasGroup target, float alpha, float seconds) =>
        new(target, seconds, () => target.Alpha, value => target.Alpha = value, alpha, Mix);

    /// <summary>Any number over time.</summary>
    public static ValueTween<float> Value(float from, float to, float seconds, Action<float> set, EngineObject? owner = null) =>
        new ValueTween<float>(owner, seconds, () => from, set, to, Mix).From(from);

    /// <summary>Calls the action later, unless the owner is destroyed before that.</summary>
    public static Sequence After(float seconds, Action action, EngineObject? owner = null) =>
        new Sequence(owner).AppendInterval(seconds).AppendCallback(action);

    static float Mix(float from, float to, float share) => from + (to - from) * share;

    // ---- settings --------------------------------------------------------------------------

    public static T SetEase<T>(this T tween, Ease ease) where T : Tween
    {
        tween.UseEase(ease);
        return tween;
    }

    public static T SetDelay<T>(this T tween, float seconds) where T : Tween
    {
        tween.UseDelay(seconds);
        return tween;
    }

    /// <summary>Plays the tween this many times, or for ever with -1. With yoyo every second run goes backwards.</summary>
    public static T SetLoops<T>(this T tween, int count, bool yoyo = false) where T : Tween
    {
        tween.UseLoops(count, yoyo);
        return tween;
    }

    /// <summary>Goes on while the game's time stands still.</summary>
    public static T InRealTime<T>(this T tween) where T : Tween
    {
        tween.UseRealTime();
        return tween;
    }

    /// <summary>Stays usable when it is over, for Restart, PlayBackwards and the like.</summary>
    public static T KeptWhenDone<T>(this T tween) where T : Tween
    {
        tween.Keep();
        return tween;
    }

    public static T Paused<T>(this T tween) where T : Tween
    {
        tween.Pause();
        return tween;
    }

    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.WhenStarted(action);
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action action) where T : Tween
    {
        tween.WhenUpdated(action);
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action action) where T : Tween
    {
        tween.WhenComplete(action);
        return tween;
    }

    /// <summary>Called when it has ended for good, complete or not, but not when its target was destroyed.</summary>
    public static T OnKill<T>(this T tween, Action action) where T : Tween
    {
        tween.WhenKilled(action);
        return tween;
    }
}
