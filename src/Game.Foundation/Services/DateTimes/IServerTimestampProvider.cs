namespace Core.Times.Server;

public interface IServerTimestampProvider
{
    /// <summary>Null when the server could not be asked.</summary>
    Task<ServerTimeInfo?> GetServerTimeInfoAsync();
}

public enum ServerTimeTypeEnum
{
    UNDEFINED = 0,
    ENGINE_CODE = 1,
}

/// <param name="ServerDateTime">In the device's time zone.</param>
public sealed record ServerTimeInfo(DateTime ServerDateTime, long ServerTimestampUnix)
{
    public override string ToString() => $"ServerDateTime: {ServerDateTime}, ServerTimestampUnix: {ServerTimestampUnix}";
}

/// <summary>The answer of the cloud function "GetServerDateTime".</summary>
public sealed class EngineCloudServerTimeResponse
{
    /// <summary>The date and time as text.</summary>
    public string? T { get; init; }
}
