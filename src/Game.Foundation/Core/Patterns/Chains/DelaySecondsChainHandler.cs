using Core.Coroutines;

namespace Core.Patterns.Chains;

public sealed class DelaySecondsChainHandler(float secondsDelay, ICoroutineService coroutineService, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayAction(() => TryRunNext(args), secondsDelay);
}
