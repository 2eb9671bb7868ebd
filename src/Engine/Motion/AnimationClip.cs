using System.Numerics;

namespace Engine;

/// <summary>
/// A small time line of values, written by a template. Times are shares of the clip, 0 to 1, so that it can be stretched:
/// <c>new AnimationClip("Appear", 0.35f).Scale(panel, 0.7f, 1, Ease.OutBack).Fade(group, 0, 1, end: 0.5f)</c>.
/// </summary>
public sealed class AnimationClip(string name, float length = 1)
{
    readonly List<Track> _tracks = [];
    readonly List<(float Time, Action Action)> _calls = [];
    readonly List<Transform> _moved = [];

    public string Name { get; } = name;
    public float Length { get; } = length;
    public bool IsLoop { get; private set; }

    /// <summary>Runs for ever; such a state is never left by itself.</summary>
    public AnimationClip Looping()
    {
        IsLoop = true;
        return this;
    }

    public AnimationClip Value(Action<float> set, float from, float to, Ease ease = Ease.Linear, float start = 0, float end = 1)
    {
        _tracks.Add(new(set, from, to, ease, start, end));
        return this;
    }

    /// <summary>Through several values, evenly spaced in time.</summary>
    public AnimationClip Values(Action<float> set, Ease ease, params ReadOnlySpan<float> values)
    {
        for (int i = 1; i < values.Length; i++)
            Value(set, values[i - 1], values[i], ease, (i - 1f) / (values.Length - 1), (float)i / (values.Length - 1));
        return this;
    }

    public AnimationClip Scale(Transform target, float from, float to, Ease ease = Ease.OutQuad, float start = 0, float end = 1) =>
        Moving(target).Value(value => target.LocalScale = new(value), from, to, ease, start, end);

    public AnimationClip Move(Transform target, Vector3 from, Vector3 to, Ease ease = Ease.OutQuad, float start = 0, float end = 1) =>
        Moving(target).Value(value => target.LocalPosition = from + (to - from) * value, 0, 1, ease, start, end);

    public AnimationClip Slide(RectTransform target, Vector2 from, Vector2 to, Ease ease = Ease.OutQuad, float start = 0, float end = 1) =>
        Value(value => target.AnchoredPosition = from + (to - from) * value, 0, 1, ease, start, end);

    public AnimationClip Turn(Transform target, Vector3 fromDegrees, Vector3 toDegrees, Ease ease = Ease.OutQuad, float start = 0, float end = 1) =>
        Moving(target).Value(value => target.LocalEuler = fromDegrees + (toDegrees - fromDegrees) * value, 0, 1, ease, start, end);

    public AnimationClip Fade(CanvasGroup target, float from, float to, Ease ease = Ease.Linear, float start = 0, float end = 1) =>
        Value(value => target.Alpha = value, from, to, ease, start, end);

    /// <summary>Something to do at a moment: a sound, a puff of dust.</summary>
    public AnimationClip Do(float time, Action action)
    {
        _calls.Add((time, action));
        return this;
    }

    /// <summary>The transforms whose pose this clip changes.</summary>
    internal IReadOnlyList<Transform> Moved => _moved;

    AnimationClip Moving(Transform target)
    {
        if (!_moved.Contains(target)) _moved.Add(target);
        return this;
    }

    /// <summary>Shows the moment <paramref name="to"/> and calls the actions after <paramref name="from"/> (below 0: also those at 0).</summary>
    internal void Show(float from, float to)
    {
        foreach (var track in _tracks)
            // A track that has not begun must not overwrite an earlier one of the same value.
            if (to >= track.Start || track.Start == 0) track.Set(track.At(to));
        foreach (var (time, action) in _calls)
            if (time > from && time <= to) action();
    }

    sealed record Track(Action<float> Set, float From, float To, Ease Ease, float Start, float End)
    {
        public float At(float time) => From + (To - From) * Easing.At(Ease, End <= Start ? 1 : (time - Start) / (End - Start));
    }
}
