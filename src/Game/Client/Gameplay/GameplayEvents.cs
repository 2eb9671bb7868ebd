namespace Client.Gameplay;

public static class GameplayEvents
{
    /// <summary>Once per accepted switch, after the old mode has been left.</summary>
    public sealed class GameplayStateChanged(GameplayStateEnum newStateType) : GameEvent
    {
        public GameplayStateEnum NewStateType { get; } = newStateType;
    }
}
