namespace Core.GameTime;

/// <summary>The game's clock: can be slowed, sped up and stopped without touching the engine's time.</summary>
public interface IGameTimeService : IFrameTickEvents
{
    /// <summary>While false, time stands still and no event is raised.</summary>
    bool IsEnabled { get; set; }
    float Scale { get; set; }
    float SessionUnscaledTime { get; }
    float SessionScaledTime { get; }
    float DeltaTime { get; }

    event Action<TimeInfo> UnscaledTick;
    event Action<TimeInfo> ScaledTick;
    event Action<TimeInfo> ScaledLateTick;

    /// <summary>With the scaled seconds since the previous one.</summary>
    event Action<float> OneScaledSecondTicked;
}
