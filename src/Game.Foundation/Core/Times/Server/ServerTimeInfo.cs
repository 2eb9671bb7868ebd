namespace Core.Times.Server;

/// <param name="ServerDateTime">In the device's time zone.</param>
public sealed record ServerTimeInfo(DateTime ServerDateTime, long ServerTimestampUnix)
{
    public override string ToString() => $"ServerDateTime: {ServerDateTime}, ServerTimestampUnix: {ServerTimestampUnix}";
}
