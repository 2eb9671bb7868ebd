using System.Numerics;
using Services.JsonSerialization;

namespace Client.Gameplay.Tower;

public interface ITowerGameplayController
{
    TowerStateEnum State { get; }
    int CurrentLevel { get; }

    /// <summary>A tap now would miss, and the player has hardly seen the moving slice. So it was an extra tap for the slice before.</summary>
    bool IsTapTooMany { get; }

    /// <summary>The top of the tower. It follows each new slice with a short delay.</summary>
    Vector3 CameraFocusPosition { get; }

    TowerProgressInfo ProgressInfo { get; }

    event Action<TowerLevelChangeResult>? LevelChanged;

    void Start();

    /// <summary>Drops the moving slice.</summary>
    void Click();

    /// <summary>Ends the run; what has been earned is paid.</summary>
    void Complete();
}

[JsonByName]
public enum TowerStateEnum
{
    None = 0,
    Setup = 1,
    SetupInProgress = 2,
    Start = 3,
    Playing = 4,
    LevelUp = 5,
    LevelUpping = 6,
    ReadyToGetRewards = 7,
    GetRewardsInProgress = 8,
    ExitReady = 9,
    ExitInProgress = 10,
    Exited = 11,
}
