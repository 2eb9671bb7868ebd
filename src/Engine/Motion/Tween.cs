namespace Engine;

/// <summary>
/// A motion that plays by itself: made by the calls of <see cref="Tweens"/>, or a <see cref="Sequence"/> of several. It starts in the frame
/// in which it is made and advances from the next one. When its target is destroyed it ends without calling anybody.
/// </summary>
public abstract class Tween
{
    Ease? _ease;
    float _delay, _delayLeft;
    double _time;
    int _loops = 1;
    bool _yoyo, _backwards, _keep, _started;
    Action? _onComplete, _onKill, _onUpdate, _onStart;

    private protected Tween(object? target)
    {
        Target = target;
        EngineHost.Current.Motions.Add(this);
    }

    internal object? Target { get; }

    /// <summary>The frame that shows its first state; time counts from the next one.</summary>
    internal int BegunIn { get; private set; } = EngineTime.Frame;

    internal bool IsUnscaled { get; private set; }

    /// <summary>Owned by a sequence, which moves it.</summary>
    internal bool IsPart { get; set; }

    /// <summary>Seconds of one run.</summary>
    public abstract float Length { get; }

    /// <summary>False once it was killed, its target was destroyed, or it is over and not kept.</summary>
    public bool IsActive { get => field && Target is not EngineObject { IsDestroyed: true }; private set; } = true;

    public bool IsPlaying { get => field && IsActive; private set; } = true;
    public bool IsComplete { get; private set; }

    /// <summary>The share of all its runs that is over.</summary>
    public float Progress => TotalLength <= 0 ? (IsComplete ? 1 : 0) : (float)(_time / TotalLength);

    double TotalLength => _loops < 0 ? double.PositiveInfinity : (double)Length * _loops;

    // ---- settings --------------------------------------------------------------------------

    internal void UseEase(Ease ease) => _ease = ease;
    internal void UseDelay(float seconds) => _delay = _delayLeft = MathF.Max(0, seconds);
    internal void UseLoops(int count, bool yoyo) => (_loops, _yoyo) = (count == 0 ? 1 : count, yoyo);
    internal void UseRealTime() => IsUnscaled = true;
    internal void Keep() => _keep = true;
    internal void WhenStarted(Action action) => _onStart += action;
    internal void WhenUpdated(Action action) => _onUpdate += action;
    internal void WhenComplete(Action action) => _onComplete += action;
    internal void WhenKilled(Action action) => _onKill += action;

    internal float Delay => _delay;
    internal float FullLength => _loops < 0 ? throw new InvalidOperationException("An endless tween can't be part of a sequence.") : Length * _loops;

    // ---- playing ---------------------------------------------------------------------------

    public void Play()
    {
        if (!IsPlaying) BegunIn = EngineTime.Frame;
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    public void PlayForward()
    {
        _backwards = false;
        IsComplete = false;
        Play();
    }

    public void PlayBackwards()
    {
        _backwards = true;
        IsComplete = false;
        Play();
    }

    /// <summary>Plays from the start again, even when it was over (if it is kept).</summary>
    public void Restart(bool withDelay = true)
    {
        Rewind();
        _delayLeft = withDelay ? _delay : 0;
        _backwards = false;
        Play();
    }

    /// <summary>Back to the start pose, paused.</summary>
    public void Rewind()
    {
        if (!IsActive) return;
        if (_started) MoveTo(0);
        _time = 0;
        BeginAnew();
        _delayLeft = _delay;
        (IsComplete, IsPlaying) = (false, false);
    }

    /// <summary>Jumps to the end and completes there. An endless one just stops.</summary>
    public void Complete()
    {
        if (!IsActive || IsComplete) return;
        _delayLeft = 0;
        if (_loops > 0) MoveTo(TotalLength);
        Finish();
    }

    /// <summary>Ends it where it is; with <paramref name="complete"/>, at its end.</summary>
    public void Kill(bool complete = false)
    {
        if (!IsActive) return;
        if (complete) Complete();
        if (!IsActive) return;
        IsActive = IsPlaying = false;
        Call(_onKill);
    }

    // ---- advancing -------------------------------------------------------------------------

    internal void Advance(float delta)
    {
        if (!IsActive) return;
        if (_delayLeft > 0)
        {
            _delayLeft -= delta;
            if (_delayLeft > 0) return;
            delta = -_delayLeft;
            _delayLeft = 0;
        }
        MoveTo(_backwards ? Math.Max(0, _time - delta) : Math.Min(TotalLength, _time + delta));
        if (!IsActive) return;
        Call(_onUpdate);
        if (_backwards ? _time <= 0 : _time >= TotalLength) Finish();
    }

    /// <summary>Called by its sequence. OnComplete is called each time it arrives at its end.</summary>
    /// <param name="time">Anything from its length on is exactly its end.</param>
    internal void MoveAsPart(double time)
    {
        time = Math.Min(time, TotalLength);
        bool arrives = time >= TotalLength && (!_started || _time < TotalLength || TotalLength == 0);
        MoveTo(time);
        Call(_onUpdate);
        if (arrives) Call(_onComplete);
    }

    void Finish()
    {
        if (!IsActive) return;
        IsPlaying = false;
        IsComplete = true;
        Call(_onComplete);
        // The callback may have started it again.
        if (IsPlaying || _keep || !IsActive) return;
        IsActive = false;
        Call(_onKill);
    }

    /// <summary>Passes through every run in between, so that no callback of a sequence is missed.</summary>
    internal void MoveTo(double time)
    {
        if (!_started)
        {
            _started = true;
            Begin();
            Call(_onStart);
        }
        float length = Length;
        if (length <= 0)
        {
            TryShow(0, 0, firstOfRun: true);
            _time = time;
            return;
        }
        while (IsActive)
        {
            bool forward = time >= _time;
            int run = RunOf(_time, forward, length);
            double edge = forward ? (run + 1) * (double)length : run * (double)length;
            double next = forward ? Math.Min(time, edge) : Math.Max(time, edge);
            float from = Local(_time, run, length), to = Local(next, run, length);
            bool first = _time == (forward ? run * (double)length : edge);
            _time = next;
            TryShow(from, to, first);
            if (next == time) return;
        }
    }

    /// <summary>After an error it goes on all the same: others wait for its end.</summary>
    void TryShow(float from, float to, bool firstOfRun)
    {
        try { Show(from, to, firstOfRun); }
        catch (Exception error) { EngineConsole.Error("A tween could not set its value.", error); }
    }

    static int RunOf(double time, bool forward, float length)
    {
        double run = time / length;
        return forward ? (int)Math.Floor(run) : Math.Max(0, (int)Math.Ceiling(run) - 1);
    }

    float Local(double time, int run, float length)
    {
        float local = Math.Clamp((float)(time - run * (double)length), 0, length);
        if (_yoyo && run % 2 == 1) local = length - local;
        return Easing.At(_ease ?? DefaultEase, local / length) * length;
    }

    private protected virtual Ease DefaultEase => Easing.Default;

    /// <summary>Reads where the target stands, just before the first change.</summary>
    private protected abstract void Begin();

    /// <summary>Called when the tween is put back to its start.</summary>
    private protected virtual void BeginAnew() { }

    /// <summary>Shows the moment <paramref name="to"/> of one run, coming from another moment of it.</summary>
    private protected abstract void Show(float from, float to, bool firstOfRun);

    private protected static void Call(Action? action)
    {
        try { action?.Invoke(); }
        catch (Exception error) { EngineConsole.Error("What follows a tween failed.", error); }
    }
}
