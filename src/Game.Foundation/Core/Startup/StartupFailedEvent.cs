namespace Core.Startup;

/// <summary>The game can't start. The loading picture says so; the log has the reason.</summary>
/// <param name="step">The step of the start-up that failed.</param>
public sealed class StartupFailedEvent(string step) : GameEvent
{
    public string Step { get; } = step;
}
