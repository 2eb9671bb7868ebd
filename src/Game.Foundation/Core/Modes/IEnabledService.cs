namespace Core.Modes;

/// <summary>Whether the game as a whole is active; the camera and the player's input ask it.</summary>
public interface IEnabledService
{
    event Action<bool>? EnabledChanged;

    bool IsActive { get; set; }

    void Register(IEnabledComponent component);
}
