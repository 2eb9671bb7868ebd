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

    /// <summary>Begins a frame.</summary>
    public void Advance()
    {
        double now = clock.Seconds;
        UnscaledDelta = (float)Math.Clamp(now - _last, 0, LongestFrame);
        _last = now;
        Delta = UnscaledDelta * Scale;
        Now += Delta;
        Frame++;
    }
}
