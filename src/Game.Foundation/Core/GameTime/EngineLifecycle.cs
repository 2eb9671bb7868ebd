namespace Core.GameTime;

public interface IFrameTickEvents
{
    /// <summary>Once a frame, with the frame's seconds.</summary>
    event Action<float> FrameTick;

    /// <summary>After everything has moved in this frame, with the frame's seconds.</summary>
    event Action<float> LateUpdateTick;
}

/// <summary>
/// The engine's frames and changes of state as events: everything that the game does by itself starts here. Handlers run in the order in which they
/// subscribed; if one throws, this is logged, and the next one runs.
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

    /// <summary>Asks for the debug lines of a frame. Only raised while they are shown.</summary>
    event Action GizmoDrawCall;
}

/// <summary>Turns the engine's calls into events that everybody can subscribe to.</summary>
public sealed class EngineLifecycle : Component, IEngineLifecycle
{
    // Not plain events: a handler that throws must not keep the others from running.
    readonly EngineEvent<float> _frameTick = new(), _frameTick2 = new(), _lateUpdateTick = new();
    readonly EngineEvent _fixedUpdateTick = new(), _appQuit = new(), _gizmoDrawCall = new();
    readonly EngineEvent<bool> _appPaused = new(), _appFocusChanged = new();

    public event Action<float> FrameTick { add => _frameTick.AddListener(value); remove => _frameTick.RemoveListener(value); }
    public event Action<float> FrameTick2 { add => _frameTick2.AddListener(value); remove => _frameTick2.RemoveListener(value); }
    public event Action<float> LateUpdateTick { add => _lateUpdateTick.AddListener(value); remove => _lateUpdateTick.RemoveListener(value); }
    public event Action FixedUpdateTick { add => _fixedUpdateTick.AddListener(value); remove => _fixedUpdateTick.RemoveListener(value); }
    public event Action<bool> AppPaused { add => _appPaused.AddListener(value); remove => _appPaused.RemoveListener(value); }
    public event Action AppQuit { add => _appQuit.AddListener(value); remove => _appQuit.RemoveListener(value); }
    public event Action<bool> AppFocusChanged { add => _appFocusChanged.AddListener(value); remove => _appFocusChanged.RemoveListener(value); }
    public event Action GizmoDrawCall { add => _gizmoDrawCall.AddListener(value); remove => _gizmoDrawCall.RemoveListener(value); }

    public void DrawGizmos() => _gizmoDrawCall.Invoke();

    protected override void OnUpdate(float delta)
    {
        _frameTick.Invoke(delta);
        _frameTick2.Invoke(delta);
    }

    protected override void OnFixedUpdate() => _fixedUpdateTick.Invoke();
    protected override void OnLateUpdate(float delta) => _lateUpdateTick.Invoke(delta);
    protected override void OnAppPaused(bool paused) => _appPaused.Invoke(paused);
    protected override void OnAppFocusChanged(bool focused) => _appFocusChanged.Invoke(focused);
    protected override void OnAppQuit() => _appQuit.Invoke();
}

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
