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

public sealed class ServiceStateReachedConditionRuntime : ConditionRuntime
{
    readonly ServiceStateReachedConditionConfig _config;
    readonly IServicesController _servicesController;
    readonly ILogsService _logsService;
    IService? _service;

    public ServiceStateReachedConditionRuntime(
        ServiceStateReachedConditionConfig config, IServicesController servicesController, ILogsService logsService) : base(config)
    {
        (_config, _servicesController, _logsService) = (config, servicesController, logsService);
        if (!TryWatch()) servicesController.ServiceRegistered += OnServiceRegistered;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isReady = _service != null
                && ConditionUtils.CheckComparisonIsPassed(_config.CompareType, (int)_service.ServiceState, (int)_config.ServiceState);
            _logsService.Verbose($"[isReady = {isReady}]");
            return isReady;
        }
    }

    protected override void OnDispose()
    {
        _servicesController.ServiceRegistered -= OnServiceRegistered;
        if (_service != null) _service.StateChanged -= OnStateChanged;
    }

    void OnServiceRegistered(string serviceType)
    {
        if (TryWatch()) _servicesController.ServiceRegistered -= OnServiceRegistered;
    }

    bool TryWatch()
    {
        if (!_servicesController.TryGetService(_config.ServiceType.ToString(), out _service)) return false;
        _service.StateChanged += OnStateChanged;
        return true;
    }

    void OnStateChanged(ServiceStateEnum state) => CheckIfReady();
}

public sealed class ServiceStateReachedConditionRuntimeFactory(IServicesController servicesController, ILogsService logsService)
    : ConditionRuntimeFactory<ServiceStateReachedConditionConfig>
{
    protected override ConditionRuntime Make(ServiceStateReachedConditionConfig config) =>
        new ServiceStateReachedConditionRuntime(config, servicesController, logsService);
}
