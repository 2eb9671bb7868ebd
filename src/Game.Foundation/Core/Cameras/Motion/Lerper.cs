using System.Numerics;

namespace Core.Cameras.Motion;

/// <summary>Glides a value to its target, frame by frame.</summary>
public sealed class Lerper<T> where T : struct
{
    readonly Func<float> _speed;
    readonly Func<bool> _useLerp;
    readonly Func<T, T, float, T> _lerp;
    readonly Action<T> _set;
    T _from, _to;
    float _lerpStep = 1;

    /// <param name="lifecycle">Gives the frames.</param>
    /// <param name="speed">A glide takes 1 / speed seconds.</param>
    /// <param name="useLerp">False: the target is reached with the next frame.</param>
    /// <param name="lerp">The value at a share of the way.</param>
    /// <param name="set">Shows the value.</param>
    public Lerper(IFrameTickEvents lifecycle, Func<float> speed, Func<bool> useLerp, Func<T, T, float, T> lerp, Action<T> set)
    {
        (_speed, _useLerp, _lerp, _set) = (speed, useLerp, lerp, set);
        lifecycle.LateUpdateTick += OnLateUpdate;
    }

    /// <summary>Where it is gliding to, or null at rest.</summary>
    public T? Target => _lerpStep < 1 ? _to : null;

    public void Update(T currentValue, T targetValue) => (_from, _to, _lerpStep) = (currentValue, targetValue, 0);

    /// <summary>Leaves the value where it is.</summary>
    public void Stop() => _lerpStep = 1;

    void OnLateUpdate(float delta)
    {
        if (_lerpStep >= 1) return;
        float step = _speed() * delta;
        // If the target moves in every frame, each frame starts a new glide. This formula keeps the lag the same at any frame rate.
        if (_lerpStep == 0) step = 1 - MathF.Exp(-step);
        _lerpStep = _useLerp() ? MathF.Min(1, _lerpStep + step) : 1;
        _set(_lerp(_from, _to, _lerpStep));
    }
}

public static class Lerper
{
    public static float Lerp(float from, float to, float share) => share >= 1 ? to : from + (to - from) * share;
    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => share >= 1 ? to : Vector3.Lerp(from, to, share);
}
