using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Keeps the frames apart. Drivers ignore their own limit for hidden windows.</summary>
public sealed class FramePace
{
    /// <summary>Sleeping may take so much longer than asked for; the rest is spent yielding.</summary>
    const double SleepSlack = 0.0015;

    /// <summary>So long it sleeps at a time.</summary>
    const double Nap = 0.003;

    /// <summary>Nobody feels a wait that is no longer than this.</summary>
    const double Noticeable = 0.04;

    readonly Stopwatch _clock = Stopwatch.StartNew();
    double _due;

    /// <summary>Frames a second at most; 0 is no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Told every few milliseconds while nothing is to do but wait for the next frame.</summary>
    public event Action? Waiting;

    /// <summary>Ends a wait that would be felt: the player has touched something.</summary>
    public void Wake()
    {
        if (1.0 / Limit > Noticeable) _due = 0;
    }

    public void EndFrame()
    {
        if (Limit <= 0) return;
        double now = _clock.Elapsed.TotalSeconds;
        // One that came late does not make the next ones hurry.
        _due = Math.Max(_due + 1.0 / Limit, now);
        for (double left = _due - now - SleepSlack; left > 0; left = _due - _clock.Elapsed.TotalSeconds - SleepSlack)
        {
            Sleep(Math.Min(left, Nap));
            Waiting?.Invoke();
        }
        while (_clock.Elapsed.TotalSeconds < _due) Thread.Yield();
    }

#pragma warning disable RS0030 // The frame is over: nothing else waits for this thread.
    static void Sleep(double seconds) => Thread.Sleep(TimeSpan.FromSeconds(seconds));
#pragma warning restore RS0030
}
