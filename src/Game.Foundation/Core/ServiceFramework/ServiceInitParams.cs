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
