using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Limits the frames a second. The drivers' own limit doesn't work for hidden windows.</summary>
public sealed class FramePace
{
    /// <summary>Seconds that it sleeps at a time.</summary>
    const double Nap = 0.003;

    /// <summary>Seconds: the player doesn't feel a shorter wait.</summary>
    const double Noticeable = 0.04;

    readonly Stopwatch _clock = Stopwatch.StartNew();
    double _due;

    /// <summary>Frames a second at most; 0 is no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Raised every few milliseconds during the wait for the next frame.</summary>
    public event Action? Waiting;

    /// <summary>Called when the player has touched something: ends the wait for the next frame if it is long enough to be felt.</summary>
    public void Wake()
    {
        if (1.0 / Limit > Noticeable) _due = 0;
    }

    public void EndFrame()
    {
        if (Limit <= 0) return;
        double now = _clock.Elapsed.TotalSeconds;
        // After a late frame the next ones don't come faster to make up for it.
        _due = Math.Max(_due + 1.0 / Limit, now);
        for (double left = _due - now - ShortSleep.Slack; left > 0; left = _due - _clock.Elapsed.TotalSeconds - ShortSleep.Slack)
        {
            ShortSleep.For(Math.Min(left, Nap));
            Waiting?.Invoke();
        }
        while (_clock.Elapsed.TotalSeconds < _due) Thread.Yield();
    }
}
