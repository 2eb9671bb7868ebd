namespace Core.GameTime;

/// <summary>Runs the last action that it was given, a little later. What is requested many times in a row happens only once.</summary>
public interface IOneActionBuffer : IDisposable
{
    void ReplaceAction(Action action);
}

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
        // Removed before it runs: the action may request another one for the next frame, and one that throws must not run again.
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

/// <summary>
/// Runs the last requested action at the end of a frame, once no new request has come for some frames. With one frame to skip,
/// what is asked for in frame F runs in frame F + 2.
/// </summary>
public sealed class EndOfFrameOneActionBuffer : IOneActionBuffer
{
    readonly IFrameTickEvents _frames;
    readonly int _framesToSkip;
    int _currentStep;
    Action? _action;

    public EndOfFrameOneActionBuffer(IFrameTickEvents frames, int framesToSkip)
    {
        (_frames, _framesToSkip) = (frames, framesToSkip);
        frames.LateUpdateTick += OnLateUpdate;
    }

    public void ReplaceAction(Action action)
    {
        _action = action;
        Reset();
    }

    /// <summary>Lets the pending action wait for its full time again.</summary>
    public void Reset() => _currentStep = 0;

    void OnLateUpdate(float delta)
    {
        if (_currentStep <= _framesToSkip)
        {
            _currentStep++;
            return;
        }
        _currentStep = 0;
        var action = _action;
        _action = null;
        action?.Invoke();
    }

    public void Dispose() => _frames.LateUpdateTick -= OnLateUpdate;
}
