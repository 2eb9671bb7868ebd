using Core.GameTime;
using Core.Logging;
using Core.ServiceFramework;
using Engine;
using Game.Tests.Services;

namespace Game.Tests.Core.ServiceFramework;

public sealed class ServiceTests : IDisposable
{
    readonly TestHost _host = new();
    readonly EngineLifecycle _lifecycle;
    readonly ServicesController _controller = new();
    readonly RecordedLogs _logs = new();

    public ServiceTests()
    {
        _lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        _host.Frame(0);
    }

    [Fact]
    public void AServiceStartsOnceAllThatItNeedsIsReady()
    {
        var profile = Add("Profile", needs: ["LocalDatabase"]);
        _host.Frame();
        Assert.Equal(0, profile.Starts);

        _controller.Start();
        _host.Frame();
        Assert.Equal(0, profile.Starts);

        var database = Add("LocalDatabase", service => service.GiveUpPartly());
        _host.Frame();
        Assert.Equal(ServiceStateEnum.LIMITED, database.ServiceState);
        database.Finish();
        _host.Frame();
        Assert.Equal((1, true), (profile.Starts, profile.IsReady));
        Assert.Equal("Profile = READY\nLocalDatabase = READY\n", _controller.CurrentServicesStatesReport);
    }

    [Fact]
    public void AServiceThatFailsTriesAgainByItsTable()
    {
        var starts = new List<double>();
        var service = Add("Auth", _ =>
        {
            starts.Add(_host.Clock.Seconds);
            throw new InvalidOperationException("no answer");
        });
        _controller.Start();
        _host.Until(() => starts.Count == 14, "it gave up", atMost: 80);

        // Each try is followed by two frames in which the service changes its step.
        Assert.Equal([1, 1, 3, 3, 3, 5, 5, 5, 10, 10, 10, 5, 5], starts.Zip(starts.Skip(1), static (one, next) => Math.Round(next - one - 0.04)));
        Assert.Contains(_logs.At(LogslevelEnum.Error), static text => text.StartsWith("Service Auth failed; no answer"));
        Assert.Equal(ServiceStateEnum.LIMITED, service.ServiceState);
    }

    [Fact]
    public void AServiceMayStopAfterAFailureAndBeStartedAgain()
    {
        bool works = false;
        var service = Add("ForceUpdate", one => { if (works) one.Finish(); else one.GiveUp(); }, onFailure: new(ServiceFailActionEnum.Stop, null, 1000));
        _controller.Start();
        _host.Run(20);
        Assert.Equal((1, ServiceStateEnum.LIMITED), (service.Starts, service.ServiceState));

        works = true;
        service.Restart();
        _host.Frame();
        Assert.True(service.IsReady);
    }

    [Fact]
    public void AServiceThatWaitsLongSaysForWhat()
    {
        Add("Profile", needs: ["LocalDatabase", "Auth"]);
        Add("Auth", static _ => { });
        _controller.Start();
        _host.Run(30);
        Assert.Equal(
            [
                "Service Profile has waited for 10 seconds: needs LocalDatabase to be READY (not there), Auth to be READY (NONE)",
                "Service Auth has waited for 10 seconds: its own initialisation has not ended",
            ],
            _logs.At(LogslevelEnum.Error));
    }

    /// <summary>The time in which the player is being asked doesn't count as waiting.</summary>
    [Fact]
    public void WhatWaitsForThePlayerIsNoError()
    {
        var consent = Add("Consent", static _ => { }, waitsForPlayer: true);
        var notifications = Add("Notifications", static one => one.Refuse(), waitsForPlayer: true);
        Add("Receiver", needs: ["Consent"]);
        Add("Events", needs: ["Receiver"]);
        Add("Scheduler", needs: ["Notifications"]);
        _controller.Start();
        _host.Run(30);
        Assert.Empty(_logs.At(LogslevelEnum.Error));
        Assert.Equal(ServiceStateEnum.LIMITED, notifications.ServiceState);

        Add("Missing", needs: ["Consent", "Moon"]);
        _host.Run(11);
        Assert.Equal("Service Missing has waited for 10 seconds: needs Consent to be READY (NONE), Moon to be READY (not there)",
            Assert.Single(_logs.At(LogslevelEnum.Error)));
        consent.Finish();
        _host.Frames(2);
        Assert.Contains("Events = READY", _controller.CurrentServicesStatesReport);
    }

    /// <summary>The first request is never answered, or its error comes when the second one has long been answered.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnAttemptThatWasGivenUpKeepsNobodyWaiting(bool failsLate)
    {
        var service = Add("Auth", static one => { if (one.Starts > 1) one.Finish(); });
        _controller.Start();
        _host.Frame();
        var first = service.InitAsync();
        service.GiveUp(hangs: true);
        Assert.True(first.IsCompletedSuccessfully);
        _host.Run(2);
        if (failsLate) service.FailFirstAttempt();
        _host.Frame();
        Assert.Equal((2, true), (service.Starts, service.IsReady));
    }

    [Fact]
    public void TwoWhoStartAServiceShareOneInitialisation()
    {
        var service = Add("Room", static _ => { });
        var early = service.InitAsync();
        _controller.Start();
        _host.Frames(3);
        Assert.Equal((1, early), (service.Starts, service.InitAsync()));
    }

    [Fact]
    public void AListenerThatFailsHarmsNobody()
    {
        var service = Add("Room", static one => one.Finish());
        ServiceStateEnum heard = default;
        service.StateChanged += static _ => throw new InvalidOperationException();
        service.StateChanged += state => heard = state;
        _controller.Start();
        _host.Frame();
        Assert.Equal((ServiceStateEnum.READY, ServiceStateEnum.READY), (service.ServiceState, heard));
    }

    TestService Add(string type, Action<TestService>? start = null, string[]? needs = null, ServiceFailParams? onFailure = null, bool waitsForPlayer = false) =>
        new(new(type, _controller, new ServiceDeps(needs ?? []), _lifecycle, failArgs: onFailure), _logs,
            start ?? (static service => service.Finish()), waitsForPlayer);

    public void Dispose() => _host.Dispose();

    sealed class TestService(ServiceInitParams args, ILogsService logs, Action<TestService> start, bool waitsForPlayer) : Service(args, logs)
    {
        readonly List<TaskCompletionSource> _attempts = [];

        public int Starts => _attempts.Count;

        protected override bool MayWaitForPlayer => waitsForPlayer;

        public void Finish()
        {
            Ready();
            _attempts[^1].TrySetResult();
        }

        public void GiveUpPartly() => SetLimited();
        public void GiveUp(bool hangs = false)
        {
            Fail();
            if (!hangs) _attempts[^1].TrySetResult();
        }

        public void Refuse()
        {
            Cancel();
            _attempts[^1].TrySetResult();
        }

        public void FailFirstAttempt() => _attempts[0].TrySetException(new TimeoutException());

        public void Restart() => RestartService();

        protected override Task InitAsyncInternal()
        {
            var attempt = new TaskCompletionSource();
            _attempts.Add(attempt);
            start(this);
            return attempt.Task;
        }
    }
}
