namespace Client.Gameplay.Ringroll.DiceRolling;

public static class DiceRollGameEvents
{
    /// <summary>Fired once for each roll, just before it is shown.</summary>
    public sealed class DiceRollStartEvent(DiceRollInfo diceRollInfo) : GameEvent
    {
        public DiceRollInfo DiceRollInfo => diceRollInfo;
    }

    /// <summary>Fired once for each roll, when all of it is over.</summary>
    public sealed class DiceRollEndEvent(DiceRollInfo diceRollInfo) : GameEvent
    {
        public DiceRollInfo DiceRollInfo => diceRollInfo;
    }
}
