using Services.JsonSerialization;

namespace Core.Modes;

/// <summary>Finds the hub and the game modes.</summary>
public interface IGameRoot
{
    bool IsInited { get; }

    /// <summary>Only for the hub: the modes are found by their location.</summary>
    T? GetScope<T>()
        where T : class;

    /// <summary>Null for a mode that is not there.</summary>
    IActivity? GetControllerByLocation(GameLocationEnum locationType);

    void SetGameInteractive(bool isInteractive);
    void Init();
}

[JsonByName]
public enum GameLocationEnum
{
    Tower = 0,
    Build = 1,
    Merge2 = 2,
    Ringroll = 3,
    Gameplay = 4,
    ScrewSort = 5,
    LuckyBox = 6,
}
