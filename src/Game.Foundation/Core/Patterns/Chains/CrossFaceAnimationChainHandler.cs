using Core.UI.Animations;

namespace Core.Patterns.Chains;

public sealed class CrossFaceAnimationChainHandler(AnimatorProxy? animator, string triggerName, float transitionLength, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        animator?.CrossFade(triggerName, transitionLength);
        TryRunNext(args);
    }
}
