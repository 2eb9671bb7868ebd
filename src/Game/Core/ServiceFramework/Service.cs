namespace Core.ServiceFramework;

/// <summary>
/// Base of the stateful services. Registers itself, waits for the services it depends on, then initialises, and tries again by its table when that fails.
/// </summary>
public abstract class Service : IService
{
    readonly IServicesController? _servicesController;
    readonly IServiceDeps? _serviceDeps;
    readonly ServiceFailParams? _failArgs;
    readonly ILogsService? _logsService;
    ServiceStepEnum _internalLoopStep = ServiceStepEnum.InitEntered;
    float _retryElapsedMS;
    int _initTryIndex;

    /// <summary>Without <paramref name="args"/> the service stands alone: it is ready at once and never ticks.</summary>
    protected Service(ServiceInitParams? args, ILogsService? logsService)
    {
        _logsService = logsService;
        if (args == null)
        {
            ServiceState = ServiceStateEnum.READY;
            return;
        }

        _servicesController = args.Controller;
        _servicesController.RegisterService(args.ServiceType, this);
        ServiceType = args.ServiceType;
        _serviceDeps = args.ServiceDeps;
        _failArgs = args.FailArgs;
        ServiceState = args.InitialState;
        args.EngineLifecycle.FrameTick += OnFrameTick;
    }

    public string ServiceType { get; } = "";
    public ServiceStateEnum ServiceState { get; private set; }
    public bool IsReady => ServiceState == ServiceStateEnum.READY;

    public event Action<ServiceStateEnum>? StateChanged;

    public async Task InitAsync()
    {
        try
        {
            await InitAsyncInternal();
        }
        catch (Exception e)
        {
            _logsService?.LogByFunc(LogslevelEnum.Error, () => $"{ServiceType} failed to start.", e);
            Fail();
        }
    }

    /// <summary>Ends by <see cref="Ready"/>, <see cref="SetLimited"/> or <see cref="Fail"/>, or leaves that to a later moment.</summary>
    protected abstract Task InitAsyncInternal();

    /// <summary>Every frame from the start of the initialisation until the service is ready.</summary>
    protected virtual void DoInitializeServiceTick(float deltaTimeSec) { }

    protected void Ready() => SetInternalState(ServiceStepEnum.COMPLETED);

    /// <summary>Usable in part; the initialisation goes on.</summary>
    protected void SetLimited() => ServiceState = ServiceStateEnum.LIMITED;

    protected void Fail() => SetInternalState(ServiceStepEnum.Failed);
    protected void Cancel() => SetInternalState(ServiceStepEnum.Cancelled);
    protected void RestartService() => SetInternalState(ServiceStepEnum.InitEntered);

    void SetInternalState(ServiceStepEnum step)
    {
        _internalLoopStep = step;
        ServiceState = GetState(step);
        StateChanged?.Invoke(ServiceState);
    }

    static ServiceStateEnum GetState(ServiceStepEnum step) => step switch
    {
        ServiceStepEnum.Uninited or ServiceStepEnum.InitEntered or ServiceStepEnum.Initializing => ServiceStateEnum.NONE,
        ServiceStepEnum.COMPLETED => ServiceStateEnum.READY,
        ServiceStepEnum.Failed or ServiceStepEnum.RetryCooldown or ServiceStepEnum.Cancelled => ServiceStateEnum.LIMITED,
        _ => throw new ArgumentOutOfRangeException(nameof(step), step, null),
    };

    void OnFrameTick(float deltaTimeSec)
    {
        if (IsReady || _servicesController is not { IsOn: true })
            return;
        switch (_internalLoopStep)
        {
            case ServiceStepEnum.InitEntered:
                if (!AreDepsReached())
                    return;
                SetInternalState(ServiceStepEnum.Initializing);
                InitAsync().Forget();
                break;
            case ServiceStepEnum.Initializing:
                DoInitializeServiceTick(deltaTimeSec);
                break;
            case ServiceStepEnum.Failed:
                Retry();
                break;
            case ServiceStepEnum.RetryCooldown:
                _retryElapsedMS -= deltaTimeSec * 1000;
                if (_retryElapsedMS <= 0)
                    SetInternalState(ServiceStepEnum.InitEntered);
                break;
        }
    }

    bool AreDepsReached()
    {
        if (_serviceDeps == null || _servicesController == null)
            return true;
        foreach (var (state, names) in _serviceDeps.Deps)
        {
            foreach (var name in names)
            {
                if (!_servicesController.TryGetService(name, out var service) || service.ServiceState != state)
                    return false;
            }
        }

        return true;
    }

    void Retry()
    {
        if (_failArgs is not { FailActionType: ServiceFailActionEnum.RetryInfinite })
        {
            Cancel();
            return;
        }

        _initTryIndex++;
        _retryElapsedMS = _failArgs.GetRetryIntervalMS(_initTryIndex);
        SetInternalState(ServiceStepEnum.RetryCooldown);
    }
}
