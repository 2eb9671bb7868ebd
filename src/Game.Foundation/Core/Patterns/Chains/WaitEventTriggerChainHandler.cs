namespace Core.Patterns.Chains;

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
