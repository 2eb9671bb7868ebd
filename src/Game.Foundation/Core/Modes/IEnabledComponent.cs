namespace Core.Modes;

public interface IEnabledComponent
{
    event Action<bool>? EnabledChanged;

    bool IsActive { get; }
}
