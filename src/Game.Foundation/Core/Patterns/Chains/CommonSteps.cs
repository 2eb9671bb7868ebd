using Core.Animations.State;
using Core.Coroutines;

namespace Core.Patterns.Chains;

public sealed class ActionChainHandler(Action? action, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke();
        TryRunNext(args);
    }
}

public sealed class DelaySecondsChainHandler(float secondsDelay, ICoroutineService coroutineService, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayAction(() => TryRunNext(args), secondsDelay);
}

public sealed class DelayFramesChainHandler(int framesDelay, ICoroutineService coroutineService, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayFramesAction(() => TryRunNext(args), framesDelay);
}

/// <summary>Plays an animation, if the animator has it, and waits for its end if asked to.</summary>
public sealed class PlayAnimationChainHandler(
    IAnimatorProxy? animator, ICoroutineService coroutineService, AnimationRunParams runParams, ILogsService logsService, bool waitAnimationEnd)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (animator is not null && animator.TryPlayAnimation(runParams) && waitAnimationEnd)
            coroutineService.DelayAction(() => TryRunNext(args), runParams.LengthSec);
        else
            TryRunNext(args);
    }
}
