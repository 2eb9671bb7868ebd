using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Core.ServiceFramework;

/// <summary>The one table of all services, through which they find what they depend on.</summary>
public interface IServicesController
{
    /// <summary>No service starts before this is on.</summary>
    bool IsOn { get; }

    /// <summary>One line per service: its type and its state.</summary>
    string CurrentServicesStatesReport { get; }

    /// <summary>The share of the services that are ready, 0 to 1.</summary>
    float ReadyShare { get; }

    event Action<string>? ServiceRegistered;

    void RegisterService(string serviceType, IService service);
    bool TryGetService(string depName, [MaybeNullWhen(false)] out IService service);
    void Start();
}

public sealed class ServicesController : IServicesController
{
    readonly OrderedDictionary<string, IService> _services = [];

    public event Action<string>? ServiceRegistered;

    public bool IsOn { get; private set; }

    public string CurrentServicesStatesReport
    {
        get
        {
            var report = new StringBuilder();
            foreach (var (type, service) in _services) report.Append(type).Append(" = ").Append(service.ServiceState).Append('\n');
            return report.ToString();
        }
    }

    public float ReadyShare => (float)_services.Values.Count(static service => service.IsReady) / Math.Max(_services.Count, 1);

    public void RegisterService(string serviceType, IService service)
    {
        _services[serviceType] = service;
        ServiceRegistered?.Invoke(serviceType);
    }

    public bool TryGetService(string depName, [MaybeNullWhen(false)] out IService service) => _services.TryGetValue(depName, out service);

    public void Start() => IsOn = true;
}
