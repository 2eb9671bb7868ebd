using Core.Coroutines;

namespace Core.Patterns.Chains;

public sealed class DelayFramesChainHandler(int framesDelay, ICoroutineService coroutineService, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayFramesAction(() => TryRunNext(args), framesDelay);
}
