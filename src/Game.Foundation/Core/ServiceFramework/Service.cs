using Services.JsonSerialization;

namespace Core.ServiceFramework;

/// <summary>A stateful part of the game that brings itself up once the services it needs are there.</summary>
public interface IService
{
    string ServiceType { get; }
    ServiceStateEnum ServiceState { get; }
    bool IsReady { get; }

    /// <summary>Raised at every step of the service, also when the public state stays the same.</summary>
    event Action<ServiceStateEnum>? StateChanged;

    /// <summary>Runs the initialisation at once, whatever the service still waits for. Never fails: the service's state tells how it went.</summary>
    Task InitAsync();
}

/// <summary>
/// Base of the stateful services. Registers itself, waits for the services it depends on, then initialises. If that fails, it tries again after the
/// configured time.
/// </summary>
public abstract class Service : IService
{
    /// <summary>If a service waits longer than this many seconds, the log says for what.</summary>
    const float LongWait = 10;

    readonly IServicesController? _servicesController;
    readonly (string Service, ServiceStateEnum State)[] _needs = [];
    readonly ServiceFailParams? _failArgs;
    readonly ILogsService? _logsService;
    ServiceStepEnum _internalLoopStep = ServiceStepEnum.InitEntered;
    TaskCompletionSource? _initialization;
    bool _needsWaitForPlayer;
    float _secondsInStep;
    float _retryElapsedMS;
    int _initTryIndex;

    /// <summary>Without <paramref name="args"/> the service stands alone: it is ready at once and never ticks.</summary>
    protected Service(ServiceInitParams? args, ILogsService? logsService)
    {
        _logsService = logsService;
        if (args is null)
        {
            ServiceState = ServiceStateEnum.READY;
            return;
        }

        _servicesController = args.Controller;
        _servicesController.RegisterService(args.ServiceType, this);
        ServiceType = args.ServiceType;
        _needs = [.. args.ServiceDeps.Deps.SelectMany(static need => need.Value, static (need, service) => (service, need.Key))];
        _failArgs = args.FailArgs;
        ServiceState = args.InitialState;
        args.EngineLifecycle.FrameTick += OnFrameTick;
    }

    public event Action<ServiceStateEnum>? StateChanged;

    public string ServiceType { get; } = "";
    public ServiceStateEnum ServiceState { get; private set; }
    public bool IsReady => ServiceState == ServiceStateEnum.READY;

    /// <summary>Only for services that were given one.</summary>
    protected ILogsService LogsService => _logsService!;

    /// <summary>
    /// Whether the initialisation may have to wait for an answer from the player. Neither this service nor one that needs it then counts as stuck,
    /// even if the answer was no and the service has called <see cref="Cancel"/>.
    /// </summary>
    protected virtual bool MayWaitForPlayer => false;

    bool IsWaitingForPlayer => _internalLoopStep switch
    {
        ServiceStepEnum.Initializing or ServiceStepEnum.Cancelled => MayWaitForPlayer,
        ServiceStepEnum.InitEntered => _needsWaitForPlayer,
        _ => false,
    };

    /// <summary>A call during a running initialisation waits for that one, but only until the service gives it up.</summary>
    public Task InitAsync()
    {
        if (_initialization is { } running) return running.Task;
        var started = _initialization = new();
        RunInitAsync(started).Forget();
        return started.Task;
    }

    /// <summary>Has to call <see cref="Ready"/>, <see cref="Fail"/> or <see cref="Cancel"/>, now or later.</summary>
    protected abstract Task InitAsyncInternal();

    /// <summary>Called in every frame while the service initialises.</summary>
    protected virtual void DoInitializeServiceTick(float deltaTimeSec) { }

    protected void Ready()
    {
        _logsService?.Info($"Service.Ready() SERVICE READY: {ServiceType}");
        SetInternalState(ServiceStepEnum.COMPLETED);
    }

    /// <summary>For a service that can be used in part before it is ready. This doesn't raise <see cref="StateChanged"/>.</summary>
    protected void SetLimited()
    {
        _logsService?.Info($"Service.SetLimited() SERVICE LIMITED: {ServiceType}");
        ServiceState = ServiceStateEnum.LIMITED;
    }

    protected void Fail()
    {
        _logsService?.Error($"Service.Fail() Service {ServiceType} failed");
        SetInternalState(ServiceStepEnum.Failed);
    }

    /// <summary>Ends the service without an error and without another try; it may still become ready later.</summary>
    protected void Cancel() => SetInternalState(ServiceStepEnum.Cancelled);

    /// <summary>Waits for the dependencies and initialises anew.</summary>
    protected void RestartService() => SetInternalState(ServiceStepEnum.InitEntered);

    async Task RunInitAsync(TaskCompletionSource run)
    {
        try
        {
            await InitAsyncInternal();
            // A service may end its initialisation later, from a frame or a callback; only one that failed is an error.
            if (_internalLoopStep == ServiceStepEnum.Failed) _logsService?.Error($"Service InitAsync() {ServiceType} not READY after init");
            else if (run == _initialization && !IsReady) _logsService?.Info($"Service InitAsync() {ServiceType} goes on after init");
        }
        catch (Exception error) when (run != _initialization)
        {
            _logsService?.Warning($"Service {ServiceType} had given up an initialisation that now failed; {error.Message}");
        }
        catch (Exception error)
        {
            _logsService?.LogByFunc(LogslevelEnum.Error, () => $"Service {ServiceType} failed; {error.Message} {error.StackTrace}", error);
            Fail();
        }
        if (run == _initialization) _initialization = null;
        run.TrySetResult();
    }

    void SetInternalState(ServiceStepEnum step)
    {
        _internalLoopStep = step;
        _secondsInStep = 0;
        ServiceState = StateOf(step);
        // An attempt that was given up may still be running. It must not keep the next one from starting.
        var givenUp = step is ServiceStepEnum.Failed or ServiceStepEnum.Cancelled or ServiceStepEnum.InitEntered ? _initialization : null;
        if (givenUp is not null) _initialization = null;
        RaiseStateChanged();
        _logsService?.Info(
            $"Service.SetInternalState() SERVICE STATE CHANGED: {ServiceType} = {step}\n REPORT: \n{_servicesController?.CurrentServicesStatesReport}");
        givenUp?.TrySetResult();
    }

    static ServiceStateEnum StateOf(ServiceStepEnum step) => step switch
    {
        ServiceStepEnum.Uninited or ServiceStepEnum.InitEntered or ServiceStepEnum.Initializing => ServiceStateEnum.NONE,
        ServiceStepEnum.COMPLETED => ServiceStateEnum.READY,
        ServiceStepEnum.Failed or ServiceStepEnum.RetryCooldown or ServiceStepEnum.Cancelled => ServiceStateEnum.LIMITED,
        _ => throw new ArgumentOutOfRangeException(nameof(step), step, null),
    };

    /// <summary>A listener that throws must neither fail this service nor keep the news from the others.</summary>
    void RaiseStateChanged()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(StateChanged))
        {
            try { listener(ServiceState); }
            catch (Exception error)
            {
                _logsService?.Exception($"A listener to the state of {ServiceType} failed", error);
            }
        }
    }

    void OnFrameTick(float deltaTimeSec)
    {
        if (IsReady || _servicesController is not { IsOn: true }) return;
        switch (_internalLoopStep)
        {
            case ServiceStepEnum.InitEntered when AreDepsReached():
                SetInternalState(ServiceStepEnum.Initializing);
                InitAsync().Forget();
                break;
            case ServiceStepEnum.InitEntered:
                _needsWaitForPlayer = AreNeedsWaitingForPlayer();
                WatchWait(deltaTimeSec);
                break;
            case ServiceStepEnum.Initializing:
                WatchWait(deltaTimeSec);
                DoInitializeServiceTick(deltaTimeSec);
                break;
            case ServiceStepEnum.Failed:
                Retry();
                break;
            case ServiceStepEnum.RetryCooldown:
                _retryElapsedMS -= deltaTimeSec * 1000;
                if (_retryElapsedMS <= 0) SetInternalState(ServiceStepEnum.InitEntered);
                break;
        }
    }

    bool AreDepsReached()
    {
        foreach (var (service, state) in _needs)
            if (FindService(service)?.ServiceState != state) return false;
        return true;
    }

    bool AreNeedsWaitingForPlayer()
    {
        foreach (var (type, state) in _needs)
            if (FindService(type) is var service && service?.ServiceState != state && service is not Service { IsWaitingForPlayer: true }) return false;
        return true;
    }

    IService? FindService(string type) => _servicesController!.TryGetService(type, out var found) ? found : null;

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

    void WatchWait(float deltaTimeSec)
    {
        if (IsWaitingForPlayer) return;
        float before = _secondsInStep;
        _secondsInStep += deltaTimeSec;
        if (before < LongWait && _secondsInStep >= LongWait)
            _logsService?.Error($"Service {ServiceType} has waited for {LongWait} seconds: {DescribeWait()}");
    }

    string DescribeWait() => _internalLoopStep == ServiceStepEnum.Initializing
        ? "its own initialisation has not ended"
        : "needs " + string.Join(", ", _needs.Where(need => FindService(need.Service)?.ServiceState != need.State)
            .Select(need => $"{need.Service} to be {need.State} ({FindService(need.Service)?.ServiceState.ToString() ?? "not there"})"));
}

[JsonByName]
public enum ServiceStateEnum
{
    NONE = 0,
    LIMITED = 10,
    READY = 100,
}

public enum ServiceStepEnum
{
    Uninited = 0,
    InitEntered = 1,
    Initializing = 2,
    COMPLETED = 3,
    Failed = 4,
    RetryCooldown = 5,
    Cancelled = 6,
}

/// <summary>What a service does after its initialisation has failed.</summary>
public sealed class ServiceFailParams(ServiceFailActionEnum failActionType, int[]? retryIntervalMS, int fallbackRetryIntervalMS)
{
    public static ServiceFailParams DEFAULT => new(
        ServiceFailActionEnum.RetryInfinite,
        [1000, 1000, 1000, 3000, 3000, 3000, 5000, 5000, 5000, 10000, 10000, 10000],
        5000);

    public ServiceFailActionEnum FailActionType { get; } = failActionType;
    public int[]? RetryIntervalMS { get; } = retryIntervalMS;

    /// <summary>Retries count from 1, so the first entry of the table is never used. Those past its end wait the fallback interval.</summary>
    public float GetRetryIntervalMS(int initTryIndex) =>
        RetryIntervalMS is { } table && initTryIndex >= 0 && initTryIndex < table.Length ? table[initTryIndex] : fallbackRetryIntervalMS;
}

public enum ServiceFailActionEnum
{
    RetryInfinite = 0,
    Stop = 1,
}
