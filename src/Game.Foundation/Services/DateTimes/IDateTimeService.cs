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
