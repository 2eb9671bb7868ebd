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
