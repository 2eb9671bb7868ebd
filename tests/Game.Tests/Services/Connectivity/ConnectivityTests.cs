using Core.GameTime;
using Engine;
using Services.Connectivity;

namespace Game.Tests.Services.Connectivity;

public sealed class ConnectivityTests : IDisposable
{
    readonly TestHost _host = new();

    [Fact]
    public void WhoNeedsTheInternetHearsAtOnceAndThePlayerIsTold()
    {
        var connectivity = new ConnectivityService(new SceneObject("bootstrap").Add<EngineLifecycle>());
        var changes = new List<bool>();
        connectivity.ConnectionChanged += connection => changes.Add(connection.IsConnected);
        _host.Frames(3);
        _host.Platform.Network.IsReachable = false;
        _host.Frames(3);
        Assert.Equal([true, false], changes);

        var player = new Player();
        var answers = new List<bool>();
        var check = new InternetCheckService(connectivity, player, null!, new RecordedLogs());
        check.CheckInternetState(new(result => answers.Add(result.IsInternetAvailable)));
        _host.Platform.Network.IsReachable = true;
        check.CheckInternetState(new(result => answers.Add(result.IsInternetAvailable)));
        Assert.Equal([false, true], answers);
        Assert.Equal(1, player.Told);
    }

    public void Dispose() => _host.Dispose();

    sealed class Player : IStateInternetHandler
    {
        public int Told { get; private set; }
        public void HandleNoInternet() => Told++;
    }
}
