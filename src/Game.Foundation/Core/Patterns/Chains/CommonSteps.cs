using System.Collections;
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

public sealed class ActionWithArgsChainHandler(Action<ChainParams>? action, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke(args);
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

/// <summary>Passes on when the event is raised.</summary>
public sealed class WaitEventTriggerChainHandler(EventWrapper eventWrapper, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        eventWrapper.Raised += OnRaised;

        void OnRaised()
        {
            eventWrapper.Raised -= OnRaised;
            TryRunNext(args);
        }
    }
}

/// <summary>
/// Runs several handlers at once. They share the parameters, and each one ends the chain for itself: such parameters must take that several times.
/// </summary>
public sealed class DoParallelChainHandler<TParams>(
    ILogsService logsService, ICoroutineService coroutineService, bool waitAllHandlers, params ChainHandler[] handlers) : ChainHandler(logsService)
    where TParams : ChainParams
{
    const float CheckInterval = 1;

    protected override void LocalChainStepRun(ChainParams args)
    {
        if (!waitAllHandlers) TryRunNext(args);
        coroutineService.StartCoroutine(RunHandlers(args));
    }

    IEnumerator RunHandlers(ChainParams args)
    {
        foreach (var handler in handlers) handler.Run(args);
        if (!waitAllHandlers) yield break;

        bool areCompleted;
        do
        {
            areCompleted = Array.TrueForAll(handlers, static handler => handler.IsCompleted);
            yield return Wait.Seconds(CheckInterval);
        }
        while (!areCompleted);
        TryRunNext(args);
    }
}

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

public sealed class CrossFaceAnimationChainHandler(AnimatorProxy? animator, string triggerName, float transitionLength, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        animator?.CrossFade(triggerName, transitionLength);
        TryRunNext(args);
    }
}
