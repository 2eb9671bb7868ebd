namespace Services.Connectivity;

public interface IConnectivityService
{
    bool IsConnected { get; }
    ConnectionInfo ConnectionInfo { get; }

    /// <summary>Also raised with the state in the first frame.</summary>
    event Action<ConnectionInfo>? ConnectionChanged;
}

public readonly record struct ConnectionInfo(bool IsConnected);

/// <summary>Goes by what the machine says of its network; sends nothing itself.</summary>
public sealed class ConnectivityService : IConnectivityService
{
    bool? _isConnectedCache;

    /// <summary>Never raises <see cref="ConnectionChanged"/>.</summary>
    public ConnectivityService() { }

    public ConnectivityService(IEngineLifecycle lifecycle) => lifecycle.FrameTick += OnFrameTick;

    public event Action<ConnectionInfo>? ConnectionChanged;

    public bool IsConnected => EngineHost.Current.Platform.Network.IsReachable;
    public ConnectionInfo ConnectionInfo => new(IsConnected);

    void OnFrameTick(float delta)
    {
        bool isConnected = IsConnected;
        if (_isConnectedCache == isConnected) return;
        _isConnectedCache = isConnected;
        ConnectionChanged?.Invoke(new(isConnected));
    }
}
