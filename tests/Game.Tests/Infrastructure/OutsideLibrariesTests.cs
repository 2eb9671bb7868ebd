using System.Text;
using Core.Common;
using Core.GameTime;
using Core.Registry;
using Core.ServiceFramework;
using Engine;
using Game.Tests.Services;
using Infrastructure.AppMetrica;
using Infrastructure.Attribution;
using Infrastructure.Firebase;
using Services.Analytics;
using Services.ATT;
using Services.Authentication;
using Services.Connectivity;
using Services.JsonSerialization;

namespace Game.Tests.Infrastructure;

public sealed class OutsideLibrariesTests : IDisposable
{
    const string Key = "the-key";

    readonly MemoryFolder _folder = new();
    readonly RunningGame _game;
    readonly RecordedLogs _logs = new();
    readonly Library _library = new();

    public OutsideLibrariesTests() => _game = new(_folder);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AppMetricaGetsTheNewestEventOfEachNameOnceItIsThere()
    {
        var service = AppMetrica(Key);
        service.LogEvent("level_end", new() { ["level"] = 1 });
        service.LogEvent("Ad_Impression", new() { ["value"] = 0.5f, ["currency"] = "USD" });
        service.LogEvent("level_end", new() { ["level"] = 2 });
        _game.Host.Run(20);
        Assert.Empty(_library.Heard);

        _library.Start.SetResult();
        _game.Host.Frames(2);
        service.LogEvent("level_end", new() { ["level"] = null });
        service.LogEvent("ad_impression", []);
        Assert.Equal(["level_end {\"level\":2}", "0.5 USD", "level_end {\"level\":null}", "0 "], _library.Heard);
        Assert.Equal(Key, _library.Activation!.ApiKey);
        Assert.DoesNotContain(_logs.Lines, line => line.Text.Contains(Key) || line.Text.Contains(_game.Get<IAuthService>().PlayerId));
        Assert.Empty(_logs.At(global::Core.Logging.LogslevelEnum.Error));
    }

    [Fact]
    public void ANewPlayerStaysNewWhenAppMetricaStartsAtTheSecondTry()
    {
        AppMetrica(Key);
        _game.Host.Run(1);
        var first = _library.Activation!;
        _library.Start.SetException(new TimeoutException());
        _game.Host.Run(3);
        Assert.NotSame(first, _library.Activation);
        Assert.False(first.IsFirstActivationAsUpdate || _library.Activation!.IsFirstActivationAsUpdate);
    }

    [Fact]
    public void FirebaseGetsItsOwnTypesAndNothingThatCameTooEarly()
    {
        var service = new FirebaseAnalyticsService(_library, Args("Receiver"), _logs);
        service.LogEvent("early", []);
        _game.Host.Frames(3);
        service.LogEvent("late", new() { ["a"] = 1, ["b"] = 0.5f, ["c"] = true, ["d"] = null, ["e"] = 2L });
        Assert.Equal(["late a=Int64 1, b=Double 0.5, c=String True, e=Int64 2"], _library.Heard);
    }

    [Fact]
    public void TenjinConnectsAgainWheneverThePlayerComesBack()
    {
        _ = new TenjinService(_library, Key, _game.Get<IEngineLifecycle>(), Args("Attribution"), _logs);
        _game.Host.Frames(3);
        for (int pause = 0; pause < 3; pause++)
        {
            _game.Host.Platform.Window.IsMinimised = true;
            _game.Host.Frames(2);
            Assert.Equal(pause + 1, _library.Heard.Count);
            _game.Host.Platform.Window.IsMinimised = false;
            _game.Host.Frames(2);
        }
        Assert.Equal([Key, Key, Key, Key], _library.Heard);
    }

    [Fact]
    public void WithoutAKeyNobodyIsTold()
    {
        _library.Start.SetResult();
        var service = AppMetrica("");
        _ = new TenjinService(_library, "", _game.Get<IEngineLifecycle>(), Args("Tenjin2"), _logs);
        _ = new KochavaService(_library, "", Args("Kochava2"), _logs);
        _game.Host.Frames(3);
        service.LogEvent("level_end", []);
        Assert.Empty(_library.Heard);
        Assert.Null(_library.Activation);
    }

    [Fact]
    public void WhoeverTracesPlayersWaitsForTheSystemsQuestion()
    {
        var first = new ATTService(new ATTViewProviderPopup(), _library, Args("First"), _logs);
        _game.Host.Run(1);
        Assert.False(first.IsReady);
        _library.Start.SetResult();
        _game.Host.Frames(2);
        Assert.True(first.IsReady);
        _ = new ATTService(new ATTViewProviderPopup(), _library, Args("Second"), _logs);
        _game.Host.Frames(2);
        Assert.Equal(["asked"], _library.Heard);
    }

    [Fact]
    public void ErrorsThatNobodyHasCaughtAreKeptBesideTheSaves()
    {
        _game.Host.Run(1);
        MainLoop.Forget(Task.FromException(new InvalidOperationException("the roof is leaking")));
        _game.Host.Frames(2);
        Assert.Contains("the roof is leaking", Encoding.UTF8.GetString(_folder.Read("crashes.log")!));
    }

    [Fact]
    public void TheErrorThatEndsTheGameIsKeptThoughTheMainLoopIsBusy()
    {
        _game.Host.Run(1);
        MainLoop.Post(() => _game.Host.Clock.Advance(1));
        EngineConsole.Error("the roof is leaking");
        _game.Host.Engine.Quit();
        Assert.Contains("the roof is leaking", Encoding.UTF8.GetString(_folder.Read("crashes.log") ?? []));
    }

    AppMetricaService AppMetrica(string key) => new(
        _library, key, GlobalRegs.Regs.Config<AnalyticsConfig>(AnalyticsProjectConfigKeyEnum.AnalyticsConfig),
        GlobalRegs.Regs.Config<AppMetricaClientConfig>(AppMetricaProjectConfigKeyEnum.AppMetricaClientConfig), _game.Get<IJsonParserService>(),
        _game.Get<IAuthService>(), _game.Get<IBuildInfoProvider>(), _game.Get<IConnectivityService>(), Args("Receiver"), _logs);

    ServiceInitParams Args(string name) => new(name, _game.Get<IServicesController>(), new ServiceDeps([]), _game.Get<IEngineLifecycle>());

    /// <summary>All of them in one.</summary>
    sealed class Library : IAppMetricaSdk, IFirebaseSdk, ITenjinSdk, IKochavaSdk, ITrackingAuthorization
    {
        public TaskCompletionSource Start { get; } = new();
        public AppMetricaActivation? Activation { get; private set; }
        public List<string> Heard { get; } = [];

        public Task ActivateAsync(AppMetricaActivation activation)
        {
            Activation = activation;
            return Start.Task;
        }

        public void ReportEvent(string eventName, string json) => Heard.Add($"{eventName} {json}");
        public void ReportAdRevenue(double amount, string currency) => Heard.Add($"{amount} {currency}");

        public Task<FirebaseDependencyStatusEnum> CheckAndFixDependenciesAsync() => Task.FromResult(FirebaseDependencyStatusEnum.Available);
        public void ReportUncaughtExceptionsAsFatal() { }
        public void ReportException(Exception exception) { }
        public void EnableCollection() { }
        public void SetUserId(string userId) { }

        public void LogEvent(string name, IReadOnlyList<KeyValuePair<string, object>> parameters) =>
            Heard.Add($"{name} {string.Join(", ", parameters.Select(static one => $"{one.Key}={one.Value.GetType().Name} {one.Value}"))}");

        public void Connect(string sdkKey) => Heard.Add(sdkKey);
        void IKochavaSdk.Start(string appGuid) => Heard.Add(appGuid);

        public async Task<TrackingAuthorizationStatusEnum> RequestAsync()
        {
            Heard.Add("asked");
            await Start.Task;
            return TrackingAuthorizationStatusEnum.Denied;
        }
    }
}
