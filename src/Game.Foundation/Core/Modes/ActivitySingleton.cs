namespace Core.Modes;

public interface IActivityRoot
{
    /// <summary>The content of the mode is placed under it.</summary>
    Transform Root { get; }
}

/// <summary>The root of a game mode. Whether it is active (entered) and whether it is visible are independent of each other.</summary>
public interface IActivity : IActivityRoot
{
    bool IsActive { get; }

    /// <summary>The root's own switch: something above it may still hide it.</summary>
    bool IsVisible { get; }

    event Action<bool>? EnabledChanged;

    Task ForceInitAsync(Callback? initCallback);

    /// <summary>Shows or hides the mode; it stays entered or left as it was.</summary>
    void SetActive(bool isActive);

    /// <summary>Enters or leaves the mode, which is initialised the first time. Never fails: errors are logged.</summary>
    Task SetActiveAsync(bool isActive);
}

/// <summary>
/// Base of the game modes' roots. A mode is initialised the first time it is entered. Whoever enters it meanwhile waits for this; after a failure, the
/// next call tries again.
/// </summary>
public abstract class ActivitySingleton<T> : Singleton<T>, IActivity, IEnabledComponent where T : ActivitySingleton<T>, new()
{
    // Not plain events: a listener that fails must not keep the mode from being entered or left.
    readonly EngineEvent<bool> _enabledChanged = new();
    readonly EngineEvent _enterAnimationCompleted = new();
    readonly EngineEvent _exitAnimationCompleted = new();
    TaskCompletionSource? _init;
    int _lastChange;
    bool _isEntered;

    public event Action<bool>? EnabledChanged { add => _enabledChanged.AddListener(value!); remove => _enabledChanged.RemoveListener(value!); }

    public event Action? EnterAnimationCompleted
    {
        add => _enterAnimationCompleted.AddListener(value!);
        remove => _enterAnimationCompleted.RemoveListener(value!);
    }

    public event Action? ExitAnimationCompleted
    {
        add => _exitAnimationCompleted.AddListener(value!);
        remove => _exitAnimationCompleted.RemoveListener(value!);
    }

    public bool IsActive
    {
        get;
        private set
        {
            field = value;
            _enabledChanged.Invoke(value);
        }
    }

    public bool IsVisible => SceneObject.ActiveSelf;
    public Transform Root => Transform;
    public bool IsInitStarted => _init is { Task.IsFaulted: false };
    public bool IsInitCompleted => _init is { Task.IsCompletedSuccessfully: true };

    protected static IRegs Regs => GlobalRegs.Regs;
    protected IEventBus EventBusInst => field ??= Regs.Need<IEventBus>();
    protected ILogsService LogsService => field ??= Regs.Need<ILogsService>();

    /// <summary>The name of the mode's <see cref="GameLocationEnum"/>.</summary>
    protected abstract string ScopeName { get; }

    public async Task ForceInitAsync(Callback? initCallback)
    {
        if (!IsInitStarted)
        {
            _init = new();
            InitAsync(_init).Forget();
        }

        try { await _init!.Task; }
        catch (Exception error)
        {
            initCallback?.Error(new CommonFailArgs(FailReasonEnum.Unknown, error.Message));
            throw;
        }
        initCallback?.Success();
    }

    public void SetActive(bool isActive)
    {
        SceneObject.SetActive(isActive);
        EventBusInst.Fire(new ScopeGameEvents.GameControllerVisibilityChanged(ScopeName, isActive));
    }

    public async Task SetActiveAsync(bool isActive)
    {
        int change = ++_lastChange;
        try
        {
            if (isActive) await ForceInitAsync(null);
            // The player may have left again while the mode was being initialised.
            if (change == _lastChange) await (isActive ? EnterAsync(change) : ExitAsync());
        }
        catch (Exception error)
        {
            LogsService.LogByFunc(LogslevelEnum.Error, () => $"[e = {error.Message}]", error);
            // If something fails after the mode has been entered, the player stays in it.
            if (isActive && IsActive && !_isEntered && change == _lastChange) IsActive = false;
        }
    }

    /// <summary>The mode's one-time set-up.</summary>
    protected abstract Task TryInitAsync(Callback? initCallback);

    /// <summary>Calls <paramref name="afterEnter"/> when the mode has been entered, then the other when its animation has ended.</summary>
    protected abstract Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted);

    /// <summary>Calls <paramref name="afterExit"/> when the mode has been left.</summary>
    protected abstract Task OnExitAsync(Action afterExit);

    async Task InitAsync(TaskCompletionSource end)
    {
        try { await TryInitAsync(null); }
        catch (Exception error)
        {
            end.SetException(error);
            return;
        }
        end.SetResult();
    }

    async Task EnterAsync(int change)
    {
        _isEntered = false;
        IsActive = true;
        FireScope(GameScopeChangeTypeEnum.BeforeEnterCalled);
        await OnEnterAsync(() =>
        {
            _isEntered = true;
            FireScope(GameScopeChangeTypeEnum.AfterEnterCalled);
        }, () =>
        {
            // The player has left the mode before its entry animation ended.
            if (change != _lastChange) return;
            FireScope(GameScopeChangeTypeEnum.AfterEnterAnimationEnd);
            _enterAnimationCompleted.Invoke();
        });
    }

    async Task ExitAsync()
    {
        IsActive = false;
        FireScope(GameScopeChangeTypeEnum.BeforeExitCalled);
        var afterExit = new OneTimeCallback<object?>(_ =>
        {
            FireScope(GameScopeChangeTypeEnum.AfterExitCalled);
            _exitAnimationCompleted.Invoke();
        });
        try { await OnExitAsync(() => afterExit.Invoke(null)); }
        catch
        {
            // Even if this has failed, the player is elsewhere now.
            afterExit.Invoke(null);
            throw;
        }
    }

    void FireScope(GameScopeChangeTypeEnum changeType) =>
        EventBusInst.Fire(new ScopeGameEvents.GameControllerScopeChanged(ScopeName, changeType));
}

/// <summary>Fired by every mode root. Scope names are names of <see cref="GameLocationEnum"/>.</summary>
public static class ScopeGameEvents
{
    public sealed class GameControllerScopeChanged(string newScopeName, GameScopeChangeTypeEnum changeType) : GameEvent
    {
        public string NewScopeName { get; } = newScopeName;
        public GameScopeChangeTypeEnum ChangeType { get; } = changeType;
    }

    public sealed class GameControllerVisibilityChanged(string newScopeName, bool isVisible) : GameEvent
    {
        public string NewScopeName { get; } = newScopeName;
        public bool IsVisible { get; } = isVisible;
    }
}

/// <summary>The phases in which a mode is entered and left.</summary>
public enum GameScopeChangeTypeEnum
{
    None = 0,
    BeforeEnterCalled = 1,
    AfterEnterCalled = 2,
    AfterEnterAnimationEnd = 3,
    BeforeExitCalled = 10,
    AfterExitCalled = 11,
}
