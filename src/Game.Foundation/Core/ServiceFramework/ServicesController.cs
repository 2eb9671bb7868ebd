using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Core.ServiceFramework;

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

    public void RegisterService(string serviceType, IService service)
    {
        _services[serviceType] = service;
        ServiceRegistered?.Invoke(serviceType);
    }

    public bool TryGetService(string depName, [MaybeNullWhen(false)] out IService service) => _services.TryGetValue(depName, out service);

    public void Start() => IsOn = true;
}
