namespace Core.ServiceFramework;

public sealed class ServiceInitParams(
    string serviceType,
    IServicesController controller,
    IServiceDeps serviceDeps,
    IEngineLifecycle engineLifecycle,
    ServiceStateEnum initialState = ServiceStateEnum.NONE,
    ServiceFailParams? failArgs = null)
{
    public string ServiceType { get; } = serviceType;
    public IServicesController Controller { get; } = controller;
    public IServiceDeps ServiceDeps { get; } = serviceDeps;
    public IEngineLifecycle EngineLifecycle { get; } = engineLifecycle;
    public ServiceStateEnum InitialState { get; } = initialState;
    public ServiceFailParams FailArgs { get; } = failArgs ?? ServiceFailParams.DEFAULT;
}

public interface IServiceDeps
{
    /// <summary>For each state, the services that must be registered and in exactly this state.</summary>
    IReadOnlyDictionary<ServiceStateEnum, string[]> Deps { get; }

    bool IsEmpty { get; }
}

public sealed class ServiceDeps : IServiceDeps
{
    readonly Dictionary<ServiceStateEnum, string[]> _deps = [];

    public ServiceDeps(string[] readyDeps) => WithReadyDeps(readyDeps);

    public IReadOnlyDictionary<ServiceStateEnum, string[]> Deps => _deps;
    public bool IsEmpty => _deps.Count == 0;

    public ServiceDeps WithReadyDeps(string[] readyDeps)
    {
        _deps[ServiceStateEnum.READY] = readyDeps;
        return this;
    }

    public ServiceDeps WithLimitedStateDeps(string[] initedDeps)
    {
        _deps[ServiceStateEnum.LIMITED] = initedDeps;
        return this;
    }
}
