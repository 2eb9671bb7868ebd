using Core.ServiceFramework;
using Engine;
using Services.DateTimes;

namespace Game.Tests.Services;

/// <summary>The date of the test's clock, uncorrected.</summary>
sealed class DeviceDateTime() : Service(null, null), IDateTimeService
{
    const long Day = 24 * 60 * 60;

    public event Action DayChanged { add { } remove { } }

    public long NowTimestamp => new DateTimeOffset(DeviceClock.UtcNow).ToUnixTimeSeconds();
    public long NowDayStartTimestamp => NowTimestamp / Day * Day;
    public long NextDayStartTimestamp => NowDayStartTimestamp + Day;
    public DateTime NowDateTime => DeviceClock.UtcNow;
    public DateTime NowDateTimeUTC => DeviceClock.UtcNow;
    public DateTime LocalDateTime => DeviceClock.LocalNow;

    public DateTime GetDateByTimestamp(long timestamp) => DateTimeOffset.FromUnixTimeSeconds(timestamp).UtcDateTime;
    public void AddOffset(int totalSeconds) => throw new NotSupportedException("Move the clock of the test.");

    protected override Task InitAsyncInternal() => Task.CompletedTask;
}
