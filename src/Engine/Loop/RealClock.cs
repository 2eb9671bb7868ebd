#pragma warning disable RS0030 // The only place that may ask the device for the time.
using System.Diagnostics;

namespace Engine;

public sealed class RealClock : IClock
{
    readonly Stopwatch _sinceStart = Stopwatch.StartNew();

    public double Seconds => _sinceStart.Elapsed.TotalSeconds;
    public DateTime UtcNow => DateTime.UtcNow;
    public DateTime LocalNow => DateTime.Now;
}
