namespace Engine;

/// <summary>Moves one value from where it is to its end value.</summary>
public sealed class ValueTween<T> : Tween
{
    readonly Func<T> _get;
    readonly Action<T> _set;
    readonly Func<T, T, float, T> _mix;
    readonly T _end;
    T? _start;
    bool _startIsGiven;

    internal ValueTween(object? target, float length, Func<T> get, Action<T> set, T end, Func<T, T, float, T> mix) : base(target)
    {
        Length = MathF.Max(0, length);
        (_get, _set, _end, _mix) = (get, set, end, mix);
    }

    public override float Length { get; }

    /// <summary>Jumps to this value at once and goes from there.</summary>
    public ValueTween<T> From(T value)
    {
        (_start, _startIsGiven) = (value, true);
        _set(value);
        return this;
    }

    private protected override void Begin()
    {
        if (!_startIsGiven) _start = _get();
    }

    private protected override void Show(float from, float to, bool firstOfRun) =>
        _set(Length <= 0 || to == Length ? _end : _mix(_start!, _end, to / Length));
}
