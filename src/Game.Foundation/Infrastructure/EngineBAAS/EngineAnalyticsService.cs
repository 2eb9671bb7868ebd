using Core;
using Services.Analytics;

namespace Infrastructure.EngineBAAS;

/// <summary>Hands the game's events to the cloud backend.</summary>
public sealed class EngineAnalyticsService(ICloudBackend backend, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IAnalyticsHandler
{
    readonly ILogsService _logsService = logsService;

    public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.Engine;

    public void LogEvent(string eventName, Dictionary<string, object?> parameters)
    {
        if (backend.State != CloudInitStateEnum.Initialized)
        {
            _logsService.Warning($"[eventName = {eventName}]");
            return;
        }
        _logsService.Verbose($"[eventName = {eventName}][parameters = {parameters.AsString(static one => $"({one.Key}:{one.Value})")}]");
        backend.Analytics.RecordEvent(eventName, parameters.ToDictionary(static one => one.Key, static one => one.Value ?? ""));
    }

    protected override Task InitAsyncInternal()
    {
        backend.Analytics.StartDataCollection();
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class EngineAnalyticsInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Need<IAnalyticsService>().Register(
        new EngineAnalyticsService(regs.Need<ICloudBackend>(), serviceInitParams, LogsService));
}
