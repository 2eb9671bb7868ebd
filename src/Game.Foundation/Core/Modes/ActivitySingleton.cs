namespace Core.Modes;

/// <summary>
/// Base of the game modes' roots. A mode is initialised the first time it is entered; who enters it meanwhile waits for that, and after a failure the
/// next one tries again.
/// </summary>
public abstract class ActivitySingleton<T> : Singleton<T>, IActivity, IEnabledComponent where T : ActivitySingleton<T>, new()
{
    TaskCompletionSource? _init;
    int _lastChange;

    public event Action<bool>? EnabledChanged;
    public event Action? EnterAnimationCompleted;
    public event Action? ExitAnimationCompleted;

    public bool IsActive
    {
        get;
        private set
        {
            field = value;
            EnabledChanged?.Invoke(value);
        }
    }

    public bool IsVisible => SceneObject.ActiveSelf;
    public Transform Root => Transform;
    public bool IsInitStarted => _init is { Task.IsFaulted: false };
    public bool IsInitCompleted => _init is { Task.IsCompletedSuccessfully: true };

    protected static IRegs Regs => GlobalRegs.Regs;
    protected IEventBus EventBusInst => field ??= Regs.Resolve<IEventBus>()!;
    protected ILogsService LogsService => field ??= Regs.Resolve<ILogsService>()!;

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
            if (change == _lastChange) await (isActive ? EnterAsync() : ExitAsync());
        }
        catch (Exception error)
        {
            LogsService.LogByFunc(LogslevelEnum.Error, () => $"[e = {error.Message}]", error);
            if (isActive && IsActive && change == _lastChange) IsActive = false;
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

    async Task EnterAsync()
    {
        IsActive = true;
        FireScope(GameScopeChangeTypeEnum.BeforeEnterCalled);
        await OnEnterAsync(() => FireScope(GameScopeChangeTypeEnum.AfterEnterCalled), () =>
        {
            FireScope(GameScopeChangeTypeEnum.AfterEnterAnimationEnd);
            EnterAnimationCompleted?.Invoke();
        });
    }

    async Task ExitAsync()
    {
        IsActive = false;
        FireScope(GameScopeChangeTypeEnum.BeforeExitCalled);
        var afterExit = new OneTimeCallback<object?>(_ =>
        {
            FireScope(GameScopeChangeTypeEnum.AfterExitCalled);
            ExitAnimationCompleted?.Invoke();
        });
        try { await OnExitAsync(() => afterExit.Invoke(null)); }
        catch
        {
            // However it went, the player is elsewhere now.
            afterExit.Invoke(null);
            throw;
        }
    }

    void FireScope(GameScopeChangeTypeEnum changeType) =>
        EventBusInst.Fire(new ScopeGameEvents.GameControllerScopeChanged(ScopeName, changeType));
}
