namespace Core.Startup;

/// <summary>One part of an asynchronous initialisation.</summary>
public interface IInitializableTaskProvider
{
    /// <summary>The lowest goes first.</summary>
    int Priority { get; }

    Task GetInitializationTask();
}

/// <summary>Initialises in parts, one after the other. A part that fails does not keep the others from running, but the whole has failed then.</summary>
public abstract class AsyncInitializer(IReadOnlyCollection<IInitializableTaskProvider> initTasksProvider, ILogsService logsService) : IAsyncInitializer
{
    protected ILogsService LogsService { get; } = logsService;

    /// <summary>Starts and returns at once.</summary>
    public void AsyncInit() => InitGuardedAsync().Forget();

    /// <summary>Ends with one of the two hooks.</summary>
    public virtual async Task InitAsync()
    {
        if (initTasksProvider.Count == 0)
        {
            LogsService.Verbose("[_initTasksProvider = NULL]");
            OnInitError();
            return;
        }

        bool isFailed = false;
        foreach (var provider in initTasksProvider.OrderBy(static provider => provider.Priority))
        {
            var task = provider.GetInitializationTask();
            try { await task; }
            catch (Exception) { isFailed = true; }
            LogsService.Verbose($"[initTask = {task.Exception}]");
            LogsService.Verbose("Completed");
        }
        if (isFailed) OnInitError();
        else OnInitSuccess();
    }

    protected abstract void OnInitSuccess();
    protected abstract void OnInitError();

    async Task InitGuardedAsync()
    {
        try { await InitAsync(); }
        catch (Exception error)
        {
            LogsService.LogByFunc(LogslevelEnum.Verbose, () => $"[{error.Message}]", error);
            OnInitError();
        }
    }
}

/// <summary>Groups initialisation tasks by a type, and orders them.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class InitTaskGroupAttribute : Attribute
{
    public InitTaskGroupAttribute(Type? inspectedType, int priority)
    {
        if (inspectedType is null) EngineConsole.Error("Failed to load CustomEditor inspected type");
        (InspectedType, Priority) = (inspectedType, priority);
    }

    public Type? InspectedType { get; }
    public int Priority { get; }
}

/// <summary>Tries again after a failure, until the number of tries is used up.</summary>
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
