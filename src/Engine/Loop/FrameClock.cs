namespace Engine;

/// <summary>Turns the clock's seconds into frames.</summary>
sealed class FrameClock(IClock clock)
{
    /// <summary>A longer frame counts as this: after a hitch things go on instead of jumping.</summary>
    const double LongestFrame = 0.25;

    double _last = clock.Seconds;

    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; }
    public double Now { get; private set; }
    public int Frame { get; private set; }
    public float Scale { get; set; } = 1;

    /// <summary>Begins a frame and answers how many real seconds the last one took.</summary>
    public double Advance()
    {
        double now = clock.Seconds, passed = now - _last;
        _last = now;
        UnscaledDelta = (float)Math.Clamp(passed, 0, LongestFrame);
        Delta = UnscaledDelta * Scale;
        Now += Delta;
        Frame++;
        return passed;
    }
}
