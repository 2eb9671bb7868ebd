namespace Core.GameTime;

/// <summary>Passes the engine's frames on while it is switched on. Lives as long as the lifecycle.</summary>
public sealed class FrameTicker : IFrameTickEvents
{
    readonly EngineEvent<float> _frameTick = new(), _lateUpdateTick = new();

    public FrameTicker(IEngineLifecycle lifecycle)
    {
        lifecycle.FrameTick += delta => { if (IsOn) _frameTick.Invoke(delta); };
        lifecycle.LateUpdateTick += delta => { if (IsOn) _lateUpdateTick.Invoke(delta); };
    }

    public event Action<float> FrameTick { add => _frameTick.AddListener(value); remove => _frameTick.RemoveListener(value); }
    public event Action<float> LateUpdateTick { add => _lateUpdateTick.AddListener(value); remove => _lateUpdateTick.RemoveListener(value); }

    public bool IsOn { get; set; } = true;
}
