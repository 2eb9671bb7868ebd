namespace Engine;

/// <summary>Stands still until it is told to go on.</summary>
public sealed class ManualClock : IClock
{
    public double Seconds { get; private set; }
    public DateTime UtcNow { get; set => field = DateTime.SpecifyKind(value, DateTimeKind.Utc); } = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);
    public DateTime LocalNow => DateTime.SpecifyKind(UtcNow, DateTimeKind.Local);

    public void Advance(double seconds)
    {
        Seconds += seconds;
        UtcNow = UtcNow.AddSeconds(seconds);
    }
}
