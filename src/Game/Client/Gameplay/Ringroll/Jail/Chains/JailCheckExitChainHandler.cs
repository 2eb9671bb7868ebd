using Client.Gameplay.Ringroll.DiceRolling;

namespace Client.Gameplay.Ringroll.Jail.Chains;

/// <summary>Equal dice open the jail.</summary>
public sealed class JailCheckExitChainHandler(DiceRollInfo roll, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        var jail = (JailParameters)args;
        if (roll.AllAreEqual())
        {
            jail.JailExitResult = JailExitTypeEnum.Success;
            jail.DicesEqualSuccess();
        }
        else
        {
            jail.JailExitResult = JailExitTypeEnum.Failed;
            jail.DicesEqualFail();
        }
        TryRunNext(args);
    }
}
