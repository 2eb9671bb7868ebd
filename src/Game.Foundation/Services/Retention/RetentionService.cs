using Services.Configuration;
using Services.DateTimes;
using Services.Profile;

namespace Services.Retention;

/// <summary>READY once the player's first session is on record.</summary>
public interface IRetentionService : IService;

public sealed class RetentionService(
    IProfileService profileService, IEventBus eventBus, IDateTimeService dateTimeService, IConfigProxy<RetentionConfig> config,
    ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IRetentionService
{
    const int SecondsPerDay = 24 * 60 * 60;

    public RetentionConfig Config => config.Config;

    protected override Task InitAsyncInternal()
    {
        var sessions = profileService.GetProfileComponent<CommonProfileComponent>();
        long now = dateTimeService.NowTimestamp;
        if (sessions.FirstSessionTimestamp < 0)
        {
            sessions.FirstSessionTimestamp = now;
        }
        else
        {
            // The clock may have been set back.
            long returnDay = Math.Abs(now - sessions.FirstSessionTimestamp) / SecondsPerDay;
            eventBus.Fire(new RetentionGameEvents.RetentionEvent(new((int)returnDay)));
        }
        Ready();
        return Task.CompletedTask;
    }
}

/// <param name="ReturnDay">Whole days since the player's first session.</param>
public sealed record RetentionInfo(int ReturnDay);

public static class RetentionGameEvents
{
    /// <summary>The player has come back: fired once at every start but the first.</summary>
    public sealed class RetentionEvent(RetentionInfo retentionInfo) : GameEvent
    {
        public RetentionInfo RetentionInfo => retentionInfo;
    }
}

public enum RetentionProjectConfigKeyEnum { RetentionConfig = 0 }

public sealed record RetentionConfig
{
    public RetentionStageConfig[] Stages { get; init; } = [];
}

public sealed record RetentionStageConfig;

public static class RetentionConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS { get; } = new Dictionary<string, object?>
    {
        [nameof(RetentionProjectConfigKeyEnum.RetentionConfig)] = new RetentionConfig(),
    };
}
