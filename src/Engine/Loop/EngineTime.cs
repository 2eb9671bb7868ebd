namespace Engine;

/// <summary>The time of the current frame. Scaled time follows <see cref="Scale"/>; totals are double, so that they stay exact for days.</summary>
public static class EngineTime
{
    /// <summary>Scaled seconds since the last frame, at most a quarter.</summary>
    public static float Delta => Loop.Delta;

    /// <summary>Real seconds since the last frame, at most a quarter.</summary>
    public static float UnscaledDelta => Loop.UnscaledDelta;

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now => Loop.Now;

    /// <summary>Real seconds since the start, read from the clock at this moment.</summary>
    public static double RealNow => EngineHost.Current.Clock.Seconds;

    /// <summary>Frames since the start.</summary>
    public static int Frame => Loop.Frame;

    /// <summary>1 is normal, 0 stops all scaled time.</summary>
    public static float Scale { get => Loop.Scale; set => Loop.Scale = MathF.Max(0, value); }

    static FrameClock Loop => EngineHost.Current.Time;
}
