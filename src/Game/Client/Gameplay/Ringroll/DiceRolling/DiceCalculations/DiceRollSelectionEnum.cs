namespace Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;

public enum DiceRollSelectionEnum
{
    /// <summary>Each die is drawn by itself.</summary>
    Random = 1,

    /// <summary>The total is drawn by the kinds of slot ahead, then split into dice.</summary>
    ByStartSlot = 2,
}
