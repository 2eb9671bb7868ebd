namespace Core.Utilities;

/// <summary>Unix seconds and days. Everything is universal time.</summary>
public static class TimeUtils
{
    public const int SECONDS_IN_DAY = 86400;

    public static DateTime TimeNow => DeviceClock.UtcNow;
    public static long CurrentTimestamp => TimeNow.ToUnixTimestamp();

    public static DateTime ConvertTimestampToDateTime(long timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);
    public static DateTime GetDayStartDateTime(long timestamp) => ConvertTimestampToDateTime(timestamp).Date;
    public static long GetDayStartTimestamp(long timestamp) => GetDayStartDateTime(timestamp).ToUnixTimestamp();
    public static DateTime CurrentDayStartDateTime() => GetDayStartDateTime(CurrentTimestamp);

    /// <summary>The same moment one day later.</summary>
    public static long GetNextDayStartTimestamp(long timestamp) => timestamp + SECONDS_IN_DAY;

    /// <summary>"25h 01m", "59m 59s" or "07s".</summary>
    public static string SecondsToBeautyTimeString(long seconds)
    {
        var (hours, minutes) = (seconds / 3600, seconds / 60 % 60);
        return hours >= 1 ? $"{hours:D2}h {minutes:D2}m"
            : minutes >= 1 ? $"{minutes:D2}m {seconds % 60:D2}s"
            : $"{seconds % 60:D2}s";
    }
}

public static class TimeExtensions
{
    /// <summary>Whole seconds, without regard to the time zone.</summary>
    public static long ToUnixTimestamp(this DateTime date) => (date - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;
}
