using System.Diagnostics.CodeAnalysis;

namespace Core.ServiceFramework;

/// <summary>The one table of all services, through which they find what they depend on.</summary>
public interface IServicesController
{
    /// <summary>No service starts before this is on.</summary>
    bool IsOn { get; }

    /// <summary>One line per service: its type and its state.</summary>
    string CurrentServicesStatesReport { get; }

    event Action<string>? ServiceRegistered;

    void RegisterService(string serviceType, IService service);
    bool TryGetService(string depName, [MaybeNullWhen(false)] out IService service);
    void Start();
}
