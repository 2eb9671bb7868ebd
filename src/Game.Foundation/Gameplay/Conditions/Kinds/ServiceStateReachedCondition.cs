namespace Gameplay.Conditions.Kinds;

/// <summary>Compares the state of a service: whether the store is ready, for example.</summary>
public sealed class ServiceStateReachedConditionConfig(
    ServiceTypeEnum serviceType, ServiceStateEnum serviceState, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.ServiceStateReached), baseArgs)
{
    public ServiceStateReachedConditionConfig() : this(default, default, CompareTypeEnum.NONE) { }

    public ServiceTypeEnum ServiceType { get; private set; } = serviceType;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
    public ServiceStateEnum ServiceState { get; private set; } = serviceState;
}

public sealed class ServiceStateReachedConditionRuntime(ServiceStateReachedConditionConfig config, IServicesController services, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    IService? _service;

    protected override string ResultName => "isReady";

    protected internal override void OnStart()
    {
        WatchService();
        Watch(h => services.ServiceRegistered += h, h => services.ServiceRegistered -= h, (string _) => WatchService());
        CheckIfReady();
    }

    protected override bool Evaluate() =>
        _service is not null && ConditionUtils.CheckComparisonIsPassed(config.CompareType, (int)_service.ServiceState, (int)config.ServiceState);

    /// <summary>The service may be registered after this condition was created.</summary>
    void WatchService()
    {
        if (_service is not null || !services.TryGetService(config.ServiceType.ToString(), out var service)) return;
        _service = service;
        Watch(h => service.StateChanged += h, h => service.StateChanged -= h, (ServiceStateEnum _) => CheckIfReady());
    }
}

public sealed class ServiceStateReachedConditionRuntimeFactory(IServicesController services, ILogsService logsService)
    : ConditionRuntimeFactory<ServiceStateReachedConditionConfig>(config => new ServiceStateReachedConditionRuntime(config, services, logsService));
