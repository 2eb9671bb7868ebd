using Core.Coroutines;
using Core.UI.Animations;

namespace Core.Patterns.Chains;

/// <summary>Plays an animation, if the animator has it, and waits for its end if asked to.</summary>
public sealed class PlayAnimationChainHandler(
    IAnimatorProxy? animator, ICoroutineService coroutineService, AnimationRunParams runParams, ILogsService logsService, bool waitAnimationEnd)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (animator != null && animator.TryPlayAnimation(runParams) && waitAnimationEnd)
            coroutineService.DelayAction(() => TryRunNext(args), runParams.LengthSec);
        else
            TryRunNext(args);
    }
}
