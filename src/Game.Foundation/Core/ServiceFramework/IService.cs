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
