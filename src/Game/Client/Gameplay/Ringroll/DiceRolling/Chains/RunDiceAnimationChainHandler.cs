using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Throws the dice and waits until they lie.</summary>
/// <param name="diceRollDuration">Seconds for each die.</param>
/// <param name="intervalBetweenDices">Seconds from the start of one die to that of the next.</param>
public sealed class RunDiceAnimationChainHandler(
    RingrollDicesController dices, IActorViewCoordsProvider actorCoords, DiceRollInfo roll, float diceRollDuration, float intervalBetweenDices,
    ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => dices.RunDiceAnimation(
        new(diceRollDuration, intervalBetweenDices, roll.DiceNumbers, () => actorCoords.ActorWorldCoords, () => TryRunNext(args)));
}
