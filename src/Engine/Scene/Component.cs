using System.Collections;

namespace Engine;

/// <summary>
/// A part of a <see cref="Engine.SceneObject"/> that does something. Its life: created (once, as soon as its object is active in the tree) ·
/// enabled · start (once, before the first update) · update and late update, each frame · disabled · destroyed.
/// While its object is inactive it gets no frame calls and its routines are stopped.
/// </summary>
public abstract class Component : EngineObject
{
    SceneObject? _sceneObject;
    bool _enabled = true;

    /// <summary>The object this component belongs to; asking before it was added is a mistake and throws.</summary>
    public SceneObject SceneObject
    {
        get => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} was not added to a scene object yet.");
        internal set => _sceneObject = value;
    }

    public Transform Transform => SceneObject.Transform;

    /// <summary>The transform as a rectangle, or null on objects that are no part of a canvas.</summary>
    public RectTransform? RectTransform => SceneObject.Transform as RectTransform;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || IsDestroyed) return;
            _enabled = value;
            if (_sceneObject is { ActiveInTree: true }) RefreshRunning();
        }
    }

    public bool IsActiveAndEnabled => !IsDestroyed && _enabled && _sceneObject is { ActiveInTree: true };

    internal bool Created { get; private set; }
    internal bool Started { get; set; }
    bool _running;

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate(float delta) { }

    /// <summary>Called fifty times per second of game time, before the updates of a frame: several times after a long frame, or not at all.</summary>
    protected virtual void OnFixedUpdate() { }
    protected virtual void OnLateUpdate(float delta) { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    protected virtual void OnAppPaused(bool paused) { }
    protected virtual void OnAppFocusChanged(bool focused) { }
    protected virtual void OnAppQuit() { }

    /// <summary>Runs the first step at once, then one step a frame until it ends, its object is switched off, or it is stopped.</summary>
    public Routine StartRoutine(IEnumerator steps) => EngineHost.Current.Routines.Start(steps, this);
    public void StopRoutine(Routine? routine) => routine?.Stop();
    public void StopAllRoutines() => EngineHost.Current.Routines.StopAllOf(this);

    /// <summary>Removes this component alone; its object stays.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        _sceneObject?.Forget(this);
        EndLife();
    }

    /// <summary>Brings created, enabled and disabled in line with the object's place in the tree.</summary>
    internal void RefreshRunning()
    {
        bool shouldRun = IsActiveAndEnabled;
        if (!Created && _sceneObject is { ActiveInTree: true } && !IsDestroyed)
        {
            Created = true;
            EngineHost.Current.Scene.Register(this);
            Guarded(OnCreated);
            shouldRun = IsActiveAndEnabled;
        }
        if (_running == shouldRun || !Created) return;
        _running = shouldRun;
        if (shouldRun) Guarded(OnEnabled);
        else Guarded(OnDisabled);
    }

    internal void EndLife()
    {
        if (IsDestroyed) return;
        if (_running)
        {
            _running = false;
            Guarded(OnDisabled);
        }
        if (Created) StopAllRoutines();
        IsDestroyed = true;
        if (Created) Guarded(OnDestroyed);
    }

    internal void RunStart() => Guarded(OnStart);

    internal void RunUpdate(float delta)
    {
        try { OnUpdate(delta); }
        catch (Exception error) { Report(error, nameof(OnUpdate)); }
    }

    internal void RunFixedUpdate()
    {
        try { OnFixedUpdate(); }
        catch (Exception error) { Report(error, nameof(OnFixedUpdate)); }
    }

    internal void RunLateUpdate(float delta)
    {
        try { OnLateUpdate(delta); }
        catch (Exception error) { Report(error, nameof(OnLateUpdate)); }
    }

    internal void RunAppPaused(bool paused) => Guarded(() => OnAppPaused(paused), nameof(OnAppPaused));
    internal void RunAppFocusChanged(bool focused) => Guarded(() => OnAppFocusChanged(focused), nameof(OnAppFocusChanged));
    internal void RunAppQuit() => Guarded(OnAppQuit);

    /// <summary>One broken component must not keep the others from running.</summary>
    void Guarded(Action call, string? name = null)
    {
        try { call(); }
        catch (Exception error) { Report(error, name ?? call.Method.Name); }
    }

    void Report(Exception error, string call) => EngineConsole.Error($"{GetType().Name}.{call} failed on \"{_sceneObject?.Name}\".", error);
}
