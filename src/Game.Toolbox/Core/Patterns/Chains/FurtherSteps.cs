using System.Collections;
using Core.Animations.State;
using Core.Coroutines;

namespace Core.Patterns.Chains;

public sealed class ActionWithArgsChainHandler(Action<ChainParams>? action, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke(args);
        TryRunNext(args);
    }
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
/// Runs several handlers at once. They share the parameters, and each of them calls <see cref="ChainParams.EndChain"/>: the parameters must allow
/// that.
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

public sealed class CrossFaceAnimationChainHandler(AnimatorProxy? animator, string triggerName, float transitionLength, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        animator?.CrossFade(triggerName, transitionLength);
        TryRunNext(args);
    }
}
