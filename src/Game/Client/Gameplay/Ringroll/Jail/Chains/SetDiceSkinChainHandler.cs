using Client.Gameplay.Ringroll.Dices;

namespace Client.Gameplay.Ringroll.Jail.Chains;

/// <summary>Takes the dice away, and brings others at the next throw.</summary>
/// <param name="look">Null for the player's own.</param>
public sealed class SetDiceSkinChainHandler(RingrollDicesController dices, DiceViewTypeEnum? look, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        dices.HideDices();
        dices.LookForNow = look;
        TryRunNext(args);
    }
}
