using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.Roll;

namespace Client.Gameplay.Ringroll.Jail.Chains;

/// <summary>Hands the visit over to the jail's screen until the player is let out.</summary>
public sealed class JailScreenRollChainHandler(Func<JailScreenViewModel?> screenGetter, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        var screen = screenGetter() ?? throw new InvalidOperationException("The jail has no screen.");
        var jail = (JailParameters)args;
        screen.Succeed += () => jail.JailExitResult = JailExitTypeEnum.Success;
        screen.Failed += () => jail.JailExitResult = JailExitTypeEnum.Failed;
        screen.Exited += () => TryRunNext(args);
        screen.Start();
    }
}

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

/// <summary>Hides the dice and changes their look for the next throw.</summary>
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
