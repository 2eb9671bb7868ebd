namespace Core.Modes;

/// <summary>The root of a game mode. Whether it is active (entered) and whether it is visible are independent of each other.</summary>
public interface IActivity : IActivityRoot
{
    bool IsActive { get; }

    /// <summary>The root's own switch: something above it may still hide it.</summary>
    bool IsVisible { get; }

    event Action<bool>? EnabledChanged;

    Task ForceInitAsync(Callback? initCallback);

    /// <summary>Shows or hides the mode; it stays entered or left as it was.</summary>
    void SetActive(bool isActive);

    /// <summary>Enters or leaves the mode, which is initialised the first time. Never fails: errors are logged.</summary>
    Task SetActiveAsync(bool isActive);
}
