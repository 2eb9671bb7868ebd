namespace Core.Modes;

/// <summary>Base of the game modes' roots.</summary>
public abstract class ActivitySingleton<T> : Singleton<T>, IActivity, IEnabledComponent
    where T : ActivitySingleton<T>, new()
{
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
    public bool IsInitStarted { get; private set; }
    public bool IsInitCompleted { get; private set; }

    public event Action<bool>? EnabledChanged;
    public event Action? EnterAnimationCompleted;
    public event Action? ExitAnimationCompleted;

    protected static IRegs Regs => GlobalRegs.Regs;
    protected IEventBus EventBusInst => field ??= Regs.Resolve<IEventBus>()!;
    protected ILogsService LogsService => field ??= Regs.Resolve<ILogsService>()!;

    /// <summary>The name of the mode's <see cref="GameLocationEnum"/>.</summary>
    protected abstract string ScopeName { get; }

    public async Task ForceInitAsync(Callback? initCallback)
    {
        IsInitStarted = true;
        await TryInitAsync(null);
        IsInitCompleted = true;
        initCallback?.Success();
    }

    public void SetActive(bool isActive)
    {
        SceneObject.SetActive(isActive);
        EventBusInst.Fire(new ScopeGameEvents.GameControllerVisibilityChanged(ScopeName, isActive), ExecutionContext.Default);
    }

    public async Task SetActiveAsync(bool isActive)
    {
        if (isActive && !IsInitCompleted)
            await ForceInitAsync(null);
        IsActive = isActive;
        if (isActive)
        {
            FireScope(GameScopeChangeTypeEnum.BeforeEnterCalled);
            await OnEnterAsync(() => FireScope(GameScopeChangeTypeEnum.AfterEnterCalled), () =>
            {
                FireScope(GameScopeChangeTypeEnum.AfterEnterAnimationEnd);
                EnterAnimationCompleted?.Invoke();
            });
        }
        else
        {
            FireScope(GameScopeChangeTypeEnum.BeforeExitCalled);
            await OnExitAsync(() =>
            {
                FireScope(GameScopeChangeTypeEnum.AfterExitCalled);
                ExitAnimationCompleted?.Invoke();
            });
        }
    }

    /// <summary>The mode's one-time set-up.</summary>
    protected abstract Task TryInitAsync(Callback? initCallback);

    /// <summary>Calls <paramref name="afterEnter"/> when the mode has been entered, then the other when its animation has ended.</summary>
    protected abstract Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted);

    /// <summary>Calls <paramref name="afterExit"/> when the mode has been left.</summary>
    protected abstract Task OnExitAsync(Action afterExit);

    void FireScope(GameScopeChangeTypeEnum changeType) =>
        EventBusInst.Fire(new ScopeGameEvents.GameControllerScopeChanged(ScopeName, changeType), ExecutionContext.Default);
}
