namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Walks the token and waits until it has arrived.</summary>
/// <param name="actorMoveStepDuration">Seconds from slot to slot.</param>
/// <param name="actorStepSlotIndexes">The start slot, then every slot to step on.</param>
public sealed class MoveActorChainHandler(
    IRingrollActivity activity, float actorMoveStepDuration, int diceNumbersTotal, int[] actorStepSlotIndexes, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) =>
        activity.ChangeActorPosition(new(diceNumbersTotal, actorMoveStepDuration, actorStepSlotIndexes, () => TryRunNext(args)));
}
