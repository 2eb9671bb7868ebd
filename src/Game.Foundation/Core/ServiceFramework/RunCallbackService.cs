namespace Core.ServiceFramework;

/// <summary>Runs an action once the services that it depends on are in the states it needs.</summary>
public sealed class RunCallbackService(ServiceInitParams args, CallbackAction callback, ILogsService logsService) : Service(args, logsService)
{
    protected override Task InitAsyncInternal()
    {
        callback.Done();
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class CallbackServiceInitHandler(ServiceInitParams serviceInitArgs, CallbackAction callback, ILogsService logsService) : InitHandler(logsService)
{
    // The frame tick keeps the service alive.
    protected override void DoInstallStep0() => _ = new RunCallbackService(serviceInitArgs, callback, LogsService);
}
