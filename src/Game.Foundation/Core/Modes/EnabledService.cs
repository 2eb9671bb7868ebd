namespace Core.Modes;

/// <summary>Nothing switches the game off: it is active for the whole run.</summary>
public sealed class EnabledService : IEnabledService
{
    readonly List<IEnabledComponent> _components = [];

    public event Action<bool>? EnabledChanged { add { } remove { } }

    public bool IsActive { get => true; set { } }

    public void Register(IEnabledComponent component) => _components.Add(component);
}
