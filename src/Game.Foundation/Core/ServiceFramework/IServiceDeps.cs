namespace Core.ServiceFramework;

public interface IServiceDeps
{
    /// <summary>For each state, the services that must be registered and in exactly this state.</summary>
    IReadOnlyDictionary<ServiceStateEnum, string[]> Deps { get; }

    bool IsEmpty { get; }
}
