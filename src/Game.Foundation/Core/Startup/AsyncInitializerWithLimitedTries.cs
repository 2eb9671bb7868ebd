namespace Core.Startup;

/// <summary>Asks for another try after a failure, so many times in its life.</summary>
public abstract class AsyncInitializerWithLimitedTries(
    int retryCount, IReadOnlyCollection<IInitializableTaskProvider> initTasksProvider, ILogsService logsService)
    : AsyncInitializer(initTasksProvider, logsService)
{
    readonly CountdownInt _retryCounter = new(retryCount);

    protected override void OnInitError()
    {
        if (_retryCounter.Step()) Retry();
        else LogsService.Verbose($"[Elapsed = {_retryCounter.Elapsed}]");
    }

    protected abstract void Retry();
}
