namespace Services.Connectivity;

public interface IConnectivityService
{
    bool IsConnected { get; }
    ConnectionInfo ConnectionInfo { get; }

    /// <summary>Also raised with the state in the first frame.</summary>
    event Action<ConnectionInfo>? ConnectionChanged;
}

public readonly record struct ConnectionInfo(bool IsConnected);
