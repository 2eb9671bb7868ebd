namespace Core.Modes;

/// <summary>Whether the game as a whole is active; the camera and the player's input ask it.</summary>
public interface IEnabledService
{
    event Action<bool>? EnabledChanged;

    bool IsActive { get; set; }

    void Register(IEnabledComponent component);
}

/// <summary>Nothing switches the game off: it is active for the whole run.</summary>
public sealed class EnabledService : IEnabledService
{
    readonly List<IEnabledComponent> _components = [];

    public event Action<bool>? EnabledChanged { add { } remove { } }

    public bool IsActive { get => true; set { } }

    public void Register(IEnabledComponent component) => _components.Add(component);
}

public interface IEnabledComponent
{
    event Action<bool>? EnabledChanged;

    bool IsActive { get; }
}
