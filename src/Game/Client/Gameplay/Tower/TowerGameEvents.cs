namespace Client.Gameplay.Tower;

public static class TowerGameEvents
{
    /// <summary>The tower has grown by a layer.</summary>
    public sealed class TowerLevelChangedEvent(int levelIndex) : GameEvent
    {
        /// <summary>How many layers it has now.</summary>
        public int LevelIndex { get; } = levelIndex;
    }
}
