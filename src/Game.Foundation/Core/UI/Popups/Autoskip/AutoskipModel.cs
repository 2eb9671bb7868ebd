namespace Core.UI.Popups.Autoskip;

/// <summary>Counts down to the moment in which a screen goes on by itself.</summary>
public sealed class AutoskipModel(IGameTimeService timeService)
{
    CountdownFloat? _countdown;

    /// <summary>The share of the time that is left, from 1 to 0.</summary>
    public event Action<float>? ElapsedChanged;

    public event Action? Stopped;

    /// <summary>Without a duration nothing starts, and the screen waits for the player.</summary>
    public void StartIfNotNull(float duration, Action? ended)
    {
        if (duration <= 0) return;
        End();
        _countdown = new(timeService);
        _countdown.ElapsedChangedNormalized += left => ElapsedChanged?.Invoke(left);
        _countdown.TimeReached += () =>
        {
            End();
            ended?.Invoke();
        };
        _countdown.Start(duration);
    }

    /// <summary>The end action will not run.</summary>
    public void Stop()
    {
        End();
        Stopped?.Invoke();
    }

    // The clock would hold on to the countdown of every screen that was ever shown.
    void End()
    {
        _countdown?.Stop();
        _countdown?.Dispose();
        _countdown = null;
    }
}
