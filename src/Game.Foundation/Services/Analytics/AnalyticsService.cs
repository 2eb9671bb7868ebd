using Core;
using Services.Configuration;

namespace Services.Analytics;

/// <summary>All analytics events go through this service.</summary>
public interface IAnalyticsService : IService
{
    /// <summary>Replaces an earlier receiver with the same flag.</summary>
    void Register(IAnalyticsHandler analyticsHandler);

    void CallEvent(IReadOnlyDictionary<AnalyticsTypeEnum, AnalyticEventData>? events, bool addCommonParams);
}

public sealed class AnalyticsService : Service, IAnalyticsService
{
    readonly IConfigProxy<AnalyticsConfig> _config;
    readonly ICommonAnalyticsParamsProvider _commonParamsProvider;
    readonly OrderedDictionary<AnalyticsTypeEnum, IAnalyticsHandler> _handlers = [];

    public AnalyticsService(
        IConfigProxy<AnalyticsConfig> config, ICommonAnalyticsParamsProvider commonParamsProvider, ServiceInitParams serviceInitParams,
        ILogsService logsService)
        : base(serviceInitParams, logsService) => (_config, _commonParamsProvider) = (config, commonParamsProvider);

    public void Register(IAnalyticsHandler analyticsHandler)
    {
        _handlers[analyticsHandler.AnalyticsType] = analyticsHandler;
        LogsService.Verbose($"ADDED Analytics: [analyticsHandler = {analyticsHandler.AnalyticsType}]");
        LogEvent(analyticsHandler, nameof(AnalyticEventTypeEnum.analytic_handler_added), new()
        {
            [nameof(AnalyticParameterType.name)] = analyticsHandler.AnalyticsType.ToString(),
            [nameof(AnalyticParameterType.time)] = (float)EngineTime.RealNow,
        }, addCommonParams: true);
    }

    public void CallEvent(IReadOnlyDictionary<AnalyticsTypeEnum, AnalyticEventData>? events, bool addCommonParams)
    {
        LogsService.Verbose($"[events = {events.AsString(static one => $" {one.Key} = {one.Value}")}]");
        if (events is null || _config.Config is not { } rules) return;
        foreach (var (type, data) in events)
            foreach (var handler in _handlers.Values)
            {
                string name = handler.AnalyticsType.ToString();
                if (rules.CheckIfAnalyticsAllowed(name) && (type & handler.AnalyticsType) != 0 && !rules.CheckIfEventBlocked(name, data.EventName))
                    LogEvent(handler, data.EventName, data.Parameters ?? [], addCommonParams);
            }
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>A receiver that fails must not disturb the game, nor the other receivers.</summary>
    void LogEvent(IAnalyticsHandler handler, string eventName, Dictionary<string, object?> parameters, bool addCommonParams)
    {
        try
        {
            if (addCommonParams)
                foreach (var (name, value) in _commonParamsProvider.GetCommonParams(handler.AnalyticsType) ?? []) parameters[name] = value;
            handler.LogEvent(eventName, parameters);
        }
        catch (Exception error)
        {
            LogsService.Exception($"{handler.AnalyticsType} failed to take the event {eventName}: {error.Message}", error);
        }
    }
}

/// <summary>A receiver of analytics events.</summary>
public interface IAnalyticsHandler
{
    AnalyticsTypeEnum AnalyticsType { get; }
    void LogEvent(string eventName, Dictionary<string, object?> parameters);
}
