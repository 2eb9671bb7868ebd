namespace Core.GameTime;

/// <summary>Passes the engine's frames on while it is switched on. Must not outlive the lifecycle.</summary>
public sealed class FrameTicker : IFrameTickEvents
{
    public FrameTicker(IEngineLifecycle lifecycle)
    {
        lifecycle.FrameTick += delta => { if (IsOn) FrameTick?.Invoke(delta); };
        lifecycle.LateUpdateTick += delta => { if (IsOn) LateUpdateTick?.Invoke(delta); };
    }

    public event Action<float>? FrameTick;
    public event Action<float>? LateUpdateTick;

    public bool IsOn { get; set; } = true;
}
