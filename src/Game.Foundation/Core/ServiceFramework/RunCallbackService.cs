namespace Core.ServiceFramework;

/// <summary>Runs an action once other services have reached their states.</summary>
public sealed class RunCallbackService(ServiceInitParams args, CallbackAction callback, ILogsService logsService) : Service(args, logsService)
{
    protected override Task InitAsyncInternal()
    {
        callback.Done();
        Ready();
        return Task.CompletedTask;
    }
}

/// <summary>Runs an action once other services have reached their states.</summary>
public sealed class CallbackServiceInitHandler(ServiceInitParams serviceInitArgs, CallbackAction callback, ILogsService logsService) : InitHandler(logsService)
{
    // The frame tick keeps the service alive.
    protected override void DoInstallStep0() => _ = new RunCallbackService(serviceInitArgs, callback, LogsService);
}
