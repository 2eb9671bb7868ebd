namespace Core.Events;

/// <summary>Events that several features exchange.</summary>
public static class CommonGameEvents
{
    /// <summary>A value that conditions watch has changed.</summary>
    public sealed class GameTriggerEvent(string id) : GameEvent
    {
        public GameTriggerEvent(GameEventTriggerTypeEnum type) : this(type.ToString()) { }

        public string Id => id;
    }

    public abstract class LevelEvent(int levelIndex, string levelId) : GameEvent
    {
        public int LevelIndex => levelIndex;
        public string LevelId => levelId;
        public string LevelInfo => $"{levelIndex} - {levelId}";
    }

    public sealed class LevelStartedEvent(int levelIndex, string levelId) : LevelEvent(levelIndex, levelId);

    public sealed class LevelEndedEvent(int levelIndex, string levelId) : LevelEvent(levelIndex, levelId);

    public sealed class GameLoadingStepEvent(GameLoadingStepEnum step) : GameEvent
    {
        public GameLoadingStepEnum Step => step;
    }

    public enum GameLoadingStepEnum
    {
        StartGame = 0,
    }
}

/// <summary>What conditions can wait for. The event carries the value's name.</summary>
public enum GameEventTriggerTypeEnum
{
    HiddenPrizeReadyStateChanged = 0,
    RoomStepChanged = 1,
    GameBalanceChanged = 2,
    GameplayStateChanged = 3,
    GameTasksUpdated = 4,
    RoomIndexChangeEnded = 5,
    InventoryChanged = 6,
    HiddenPrizeSearched = 7,
}
