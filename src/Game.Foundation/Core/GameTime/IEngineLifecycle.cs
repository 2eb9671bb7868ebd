namespace Core.GameTime;

/// <summary>
/// The engine's moments, and the source of all that happens by itself. Handlers run in the order in which they subscribed;
/// one that throws is logged, and the next one runs.
/// </summary>
public interface IEngineLifecycle : IFrameTickEvents
{
    /// <summary>After every handler of <see cref="IFrameTickEvents.FrameTick"/>.</summary>
    event Action<float> FrameTick2;

    /// <summary>Every fiftieth of a second of play, before the frame that completes it.</summary>
    event Action FixedUpdateTick;

    event Action<bool> AppPaused;
    event Action AppQuit;
    event Action<bool> AppFocusChanged;
}
