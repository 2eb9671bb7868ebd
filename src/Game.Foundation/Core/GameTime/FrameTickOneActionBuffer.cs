namespace Core.GameTime;

/// <summary>Runs the last requested action on the next frame; the engine gives one more frame when the game quits.</summary>
public sealed class FrameTickOneActionBuffer : IOneActionBuffer
{
    readonly IEngineLifecycle _lifecycle;
    Action? _action;

    public FrameTickOneActionBuffer(IEngineLifecycle lifecycle)
    {
        _lifecycle = lifecycle;
        lifecycle.FrameTick += OnFrameTick;
    }

    public void ReplaceAction(Action action) => _action = action;

    void OnFrameTick(float delta)
    {
        // Taken out first: what the action itself asks for waits for the next frame, and one that fails is not run for ever.
        var action = _action;
        _action = null;
        action?.Invoke();
    }

    public void Dispose()
    {
        _action = null;
        _lifecycle.FrameTick -= OnFrameTick;
    }
}
