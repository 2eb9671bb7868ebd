using Engine;

namespace Playthrough;

/// <summary>Each playthrough begins at noon. At midnight the calendar would open in the middle of it.</summary>
sealed class NoonClock : IClock
{
    static readonly TimeSpan ToNoon = TimeSpan.FromHours(12) - new RealClock().UtcNow.TimeOfDay;

    readonly RealClock _real = new();

    public double Seconds => _real.Seconds;
    public DateTime UtcNow => _real.UtcNow + ToNoon;
    public DateTime LocalNow => _real.LocalNow + ToNoon;
}
