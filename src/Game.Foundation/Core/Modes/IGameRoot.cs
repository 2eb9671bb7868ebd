namespace Core.Modes;

/// <summary>The one way from anywhere in the game to the hub and the mode roots.</summary>
public interface IGameRoot
{
    bool IsInited { get; }
    T? GetScope<T>()
        where T : class;

    /// <summary>Null for a mode that is not there.</summary>
    IActivity? GetControllerByLocation(GameLocationEnum locationType);

    void SetGameInteractive(bool isInteractive);
    void Init();
}
