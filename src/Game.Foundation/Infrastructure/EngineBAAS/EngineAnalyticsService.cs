using Core;
using Services.Analytics;

namespace Infrastructure.EngineBAAS;

/// <summary>Hands the game's events to the cloud backend, once the player has agreed.</summary>
public sealed class EngineAnalyticsService(ICloudBackend backend, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IAnalyticsHandler
{
    const int MostWaiting = 500;

    readonly Queue<(string Name, Dictionary<string, object> Parameters)> _waiting = new();

    public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.Engine;

    public void LogEvent(string eventName, Dictionary<string, object?> parameters)
    {
        if (backend.State != CloudInitStateEnum.Initialized)
        {
            LogsService.Warning($"[eventName = {eventName}]");
            return;
        }
        LogsService.Verbose($"[eventName = {eventName}][parameters = {parameters.AsString(static one => $"({one.Key}:{one.Value})")}]");
        var values = parameters.ToDictionary(static one => one.Key, static one => one.Value ?? "");
        if (IsReady) backend.Analytics.RecordEvent(eventName, values);
        else if (_waiting.Count < MostWaiting) _waiting.Enqueue((eventName, values));
    }

    protected override Task InitAsyncInternal()
    {
        backend.Analytics.StartDataCollection();
        Ready();
        while (_waiting.TryDequeue(out var early)) backend.Analytics.RecordEvent(early.Name, early.Parameters);
        return Task.CompletedTask;
    }
}

public sealed class EngineAnalyticsInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Need<IAnalyticsService>().Register(
        new EngineAnalyticsService(regs.Need<ICloudBackend>(), serviceInitParams, LogsService));
}
