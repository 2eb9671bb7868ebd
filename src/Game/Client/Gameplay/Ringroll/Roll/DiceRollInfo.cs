using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.RollMultiplier;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>One roll: decided before anything moves, read by every step after.</summary>
/// <param name="DiceNumbers">One number for each die.</param>
/// <param name="ActorStepsSlotIndexes">The start slot, then every slot stepped on; the destination is last.</param>
/// <param name="MultiplierInfo">The multiplier in force.</param>
/// <param name="Rewards">What the destination gives, or null.</param>
/// <param name="RequestPoint">The name of the destination's kind.</param>
/// <param name="StartSlotType">The kind of slot that the token leaves.</param>
/// <param name="DestinationSlotType">The kind of slot that it comes to.</param>
public sealed record DiceRollInfo(
    IReadOnlyList<int> DiceNumbers,
    int[] ActorStepsSlotIndexes,
    MultiplierInfo MultiplierInfo,
    List<RewardEntity>? Rewards,
    string RequestPoint,
    SlotTypeEnum StartSlotType,
    SlotTypeEnum DestinationSlotType)
{
    /// <summary>Raised once: in the moment in which the slot pays, or at the end of a roll that pays nothing.</summary>
    public event Action? Settled;

    public event Action? EndCallback;

    public int FirstIndex => ActorStepsSlotIndexes[0];
    public int LastIndex => ActorStepsSlotIndexes[^1];
    public int DiceNumbersTotal => DiceNumbers.Sum();

    public void Settle()
    {
        var settled = Settled;
        Settled = null;
        settled?.Invoke();
    }

    public void End() => EndCallback?.Invoke();

    /// <summary>A double, with two dice.</summary>
    public bool AllAreEqual() => DiceNumbers.All(number => number == DiceNumbers[0]);
}

/// <summary>Empty: rolls, rents and slots have events of their own.</summary>
public static class RingrollGameEvents;

public static class DiceRollGameEvents
{
    /// <summary>Fired once for each roll, just before it is shown.</summary>
    public sealed class DiceRollStartEvent(DiceRollInfo diceRollInfo) : GameEvent
    {
        public DiceRollInfo DiceRollInfo => diceRollInfo;
    }

    /// <summary>Fired once for each roll, when all of it is over, or when the game is closed after the slot has paid.</summary>
    public sealed class DiceRollEndEvent(DiceRollInfo diceRollInfo) : GameEvent
    {
        public DiceRollInfo DiceRollInfo => diceRollInfo;
    }
}
