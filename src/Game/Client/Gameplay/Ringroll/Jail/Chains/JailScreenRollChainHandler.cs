using Client.Gameplay.Ringroll.Jail.Screens;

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
