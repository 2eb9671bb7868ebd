using Core.Coroutines;

namespace Core.Patterns.Chains;

/// <summary>The delay of start-up chains.</summary>
public sealed class FramesDelayChainHandler(ICoroutineService coroutineService, int frames, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayFramesAction(() => Success(args), frames);
}
