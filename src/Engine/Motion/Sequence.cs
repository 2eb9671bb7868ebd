namespace Engine;

/// <summary>Tweens, pauses and calls on one time line. An ease set on the sequence applies to the whole; without one it runs evenly.</summary>
public sealed class Sequence : Tween
{
    readonly List<Entry> _entries = [];
    float _length, _lastStart, _doneUntil = -1;

    /// <param name="owner">When it is destroyed the sequence ends silently.</param>
    public Sequence(EngineObject? owner = null) : base(owner) { }

    public override float Length => _length;
    private protected override Ease DefaultEase => Ease.Linear;

    /// <summary>Plays after everything that was added so far.</summary>
    public Sequence Append(Tween tween) => Insert(_length, tween);

    /// <summary>Plays together with the tween that was added last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence AppendInterval(float seconds)
    {
        _length += MathF.Max(0, seconds);
        return this;
    }

    public Sequence AppendCallback(Action action) => InsertCallback(_length, action);

    public Sequence Insert(float time, Tween tween)
    {
        tween.IsPart = true;
        _lastStart = time;
        time += tween.Delay;
        Add(new(time, tween.FullLength, tween, null));
        return this;
    }

    public Sequence InsertCallback(float time, Action action)
    {
        Add(new(time, 0, null, action));
        return this;
    }

    void Add(Entry entry)
    {
        int place = _entries.Count;
        while (place > 0 && _entries[place - 1].Start > entry.Start) place--;
        _entries.Insert(place, entry);
        _length = MathF.Max(_length, entry.Start + entry.Length);
    }

    private protected override void Begin() { }

    private protected override void Show(float from, float to, bool firstOfRun)
    {
        if (to >= from)
        {
            // A run that starts over repeats all its calls, including those at its very start.
            if (from < _doneUntil) _doneUntil = from == 0 ? -1 : from;
            float done = _doneUntil;
            _doneUntil = to;
            for (int i = 0; i < _entries.Count && _entries[i].Start <= to && IsActive; i++)
                if (_entries[i].End > done) _entries[i].Run(to);
        }
        else
        {
            for (int i = _entries.Count - 1; i >= 0 && IsActive; i--)
                if (_entries[i] is { Tween: not null } entry && entry.Start < from && entry.End >= to) entry.Run(to);
        }
    }

    private protected override void BeginAnew() => _doneUntil = -1;

    sealed record Entry(float Start, float Length, Tween? Tween, Action? Action)
    {
        public float End => Start + Length;

        public void Run(float time)
        {
            if (Tween is null) Call(Action);
            else if (Tween.Target is not EngineObject { IsDestroyed: true }) Tween.MoveAsPart(time >= End ? double.MaxValue : MathF.Max(0, time - Start));
        }
    }
}
