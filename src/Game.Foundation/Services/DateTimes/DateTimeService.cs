using Core.Times.Server;
using Core.Utilities;
using Services.Configuration;

namespace Services.DateTimes;

/// <summary>
/// The time that is saved and compared: the device's, corrected by the server's. Timestamps are Unix seconds of universal time, days start at 00:00 there.
/// </summary>
public interface IDateTimeService : IService
{
    long NowTimestamp { get; }
    long NowDayStartTimestamp { get; }
    long NextDayStartTimestamp { get; }

    DateTime NowDateTime { get; }
    DateTime NowDateTimeUTC { get; }

    /// <summary>The device's own, uncorrected.</summary>
    DateTime LocalDateTime { get; }

    DateTime GetDateByTimestamp(long timestamp);

    /// <summary>Moves the time, for testers.</summary>
    void AddOffset(int totalSeconds);

    event Action DayChanged;
}

/// <summary>Ready at once with the device's clock; the server's correction may come later.</summary>
public sealed class DateTimeService : Service, IDateTimeService
{
    readonly IConfigProxy<DateTimeConfig> _config;
    readonly IReadOnlyDictionary<ServerTimeTypeEnum, IServerTimestampProvider> _serverTimeProviders;
    long _offsetSeconds;
    long _serverTimeToLocalOffset;
    long? _prevDaySwitchCheckTimestamp;

    public DateTimeService(
        ILogsService logsService,
        IConfigProxy<DateTimeConfig> config,
        IGameTimeService gameTimeService,
        IReadOnlyDictionary<ServerTimeTypeEnum, IServerTimestampProvider> serverTimeProviders,
        ServiceInitParams serviceInitParams) : base(serviceInitParams, logsService)
    {
        (_config, _serverTimeProviders) = (config, serverTimeProviders);
        gameTimeService.OneScaledSecondTicked += CheckDay;
        logsService.Info($"[NowTimestamp = {NowTimestamp}][NowDayStartTimestamp = {NowDayStartTimestamp}]");
    }

    public event Action? DayChanged;

    public long NowTimestamp => TimeUtils.CurrentTimestamp + _offsetSeconds + _serverTimeToLocalOffset;
    public long NowDayStartTimestamp => TimeUtils.GetDayStartTimestamp(NowTimestamp);
    public long NextDayStartTimestamp => TimeUtils.GetNextDayStartTimestamp(NowTimestamp);
    public DateTime NowDateTime => TimeUtils.ConvertTimestampToDateTime(NowTimestamp);
    public DateTime NowDateTimeUTC => NowDateTime;
    public DateTime LocalDateTime => DeviceClock.LocalNow;

    public DateTime GetDateByTimestamp(long timestamp) => TimeUtils.ConvertTimestampToDateTime(timestamp);
    public void AddOffset(int totalSeconds) => _offsetSeconds += totalSeconds;

    protected override Task InitAsyncInternal()
    {
        SyncWithServerAsync().Forget();
        Ready();
        return Task.CompletedTask;
    }

    async Task SyncWithServerAsync()
    {
        if (!_serverTimeProviders.TryGetValue(_config.Config.ServerTimeProviderType, out var provider)) return;
        if (await provider.GetServerTimeInfoAsync() is not { } serverTime) return;
        _serverTimeToLocalOffset = serverTime.ServerTimestampUnix - TimeUtils.CurrentTimestamp;
        LogsService.Info($"Server time offset: {_serverTimeToLocalOffset}");
    }

    void CheckDay(float passed)
    {
        if (_prevDaySwitchCheckTimestamp is not { } previous) _prevDaySwitchCheckTimestamp = NowDayStartTimestamp;
        else if (NowTimestamp - previous >= TimeUtils.SECONDS_IN_DAY)
        {
            _prevDaySwitchCheckTimestamp = NowTimestamp;
            DayChanged?.Invoke();
        }
    }
}
