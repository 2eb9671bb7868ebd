namespace Core.ServiceFramework;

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
