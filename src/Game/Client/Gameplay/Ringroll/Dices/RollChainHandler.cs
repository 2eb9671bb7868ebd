namespace Client.Gameplay.Ringroll.Dices;

/// <summary>A step that waits until it is told to go on.</summary>
public sealed class RollChainHandler(ILogsService logsService) : ChainHandler(logsService)
{
    public void Success(ChainParams args) => TryRunNext(args);

    protected override void LocalChainStepRun(ChainParams args) { }
}
