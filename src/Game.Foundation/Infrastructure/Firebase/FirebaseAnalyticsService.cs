using Services.Analytics;

namespace Infrastructure.Firebase;

/// <summary>Hands the game's events to the library. What happens before it is ready is lost.</summary>
public sealed class FirebaseAnalyticsService(IFirebaseSdk sdk, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IAnalyticsHandler
{
    public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.Firebase;

    public void LogEvent(string eventName, Dictionary<string, object?> parameters)
    {
        if (!IsReady)
        {
            LogsService.Warning($"Too early for [eventName = {eventName}]");
            return;
        }
        LogsService.Verbose($"[eventName = {eventName}]");
        sdk.LogEvent(
            eventName, [.. parameters.Where(static one => one.Value is not null).Select(static one => KeyValuePair.Create(one.Key, AsAllowed(one.Value!)))]);
    }

    protected override Task InitAsyncInternal()
    {
        sdk.EnableCollection();
        sdk.SetUserId(Device.Id);
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>The library knows three types.</summary>
    static object AsAllowed(object value) => value switch
    {
        float or double => Convert.ToDouble(value),
        int or long => Convert.ToInt64(value),
        _ => value.ToString() ?? "",
    };
}

public sealed class FirebaseAnalyticsInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Need<IAnalyticsService>().Register(new FirebaseAnalyticsService(regs.Need<IFirebaseSdk>(), serviceInitParams, LogsService));
}
