using Core.GameTime;
using Engine;

namespace Game.Tests.Core.GameTime;

public sealed class GameTimeTests : IDisposable
{
    readonly TestHost _host = new();
    readonly EngineLifecycle _lifecycle;
    readonly List<string> _log = [];

    public GameTimeTests()
    {
        _lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        _host.Frame(0);
    }

    [Fact]
    public void AFrameReachesEveryHandlerInOrderEvenWhenOneFails()
    {
        _lifecycle.LateUpdateTick += _ => _log.Add("late");
        _lifecycle.FrameTick2 += delta => _log.Add($"second {delta}");
        _lifecycle.FrameTick += _ => throw new InvalidOperationException();
        _lifecycle.FrameTick += delta => _log.Add($"first {delta}");
        _lifecycle.FixedUpdateTick += () => _log.Add("fixed");
        _host.Frame(0.05f);
        Assert.Equal(["fixed", "fixed", "first 0.05", "second 0.05", "late"], _log);
    }

    [Fact]
    public void TheClockScalesAndStopsAndTicksEachSecondOfPlay()
    {
        var clock = new GameTimeService(_lifecycle);
        clock.OneScaledSecondTicked += passed => _log.Add($"second of {passed}");
        clock.ScaledTick += time => _log.Add($"{time.TotalTime}+{time.DeltaTime}");
        for (int i = 0; i < 5; i++) _host.Frame(0.25f);
        Assert.Equal(["0.25+0.25", "0.5+0.25", "0.75+0.25", "1+0.25", "second of 1.25", "1.25+0.25"], _log);

        clock.IsEnabled = false;
        _host.Frame(0.25f);
        clock.IsEnabled = true;
        clock.Scale = 2;
        _host.Frame(0.25f);
        Assert.Equal("1.75+0.5", _log[^1]);
        Assert.Equal((1.75f, 1.5f), (clock.SessionScaledTime, clock.SessionUnscaledTime));
        Assert.Equal(16, new TimeInfo(0, 0.0169f).DeltaTimeMillis);
    }

    [Fact]
    public void AnIntervalTickCarriesAllTheTimeThatPassed()
    {
        var ticker = new TickerWithInterval(_lifecycle, () => 0.5f);
        ticker.IntervalTick += passed => _log.Add($"{passed}");
        _host.Frame(0.25f);
        _host.Frame(0.25f);
        Assert.Empty(_log);
        _host.Frame(0.125f);
        Assert.Equal(["0.625"], _log);
        ticker.Dispose();
        for (int i = 0; i < 4; i++) _host.Frame(0.25f);
        Assert.Single(_log);
    }

    [Fact]
    public void RechargeCyclesKeepTheirRemainder()
    {
        var ticker = new CyclesTicker(600, 100);
        Assert.Equal(500, ticker.ElapsedInSec);
        ticker.Tick(499);
        Assert.Equal(0, ticker.CyclesCount());
        ticker.Tick(101);
        Assert.Equal(1, ticker.CyclesCount());
        ticker.Actualize();
        Assert.Equal((0, 500f), (ticker.CyclesCount(), ticker.ElapsedInSec));
    }

    [Fact]
    public void ABufferRunsOnlyTheLastActionOnceAndNeverTwiceAFailingOne()
    {
        var buffer = new FrameTickOneActionBuffer(_lifecycle);
        buffer.ReplaceAction(() => _log.Add("never"));
        buffer.ReplaceAction(() =>
        {
            _log.Add("ran");
            buffer.ReplaceAction(() => _log.Add("asked for meanwhile"));
            throw new InvalidOperationException();
        });
        _host.Frames(3);
        Assert.Equal(["ran", "asked for meanwhile"], _log);
    }

    [Fact]
    public void WhatIsAskedForWhileQuittingIsStillDone()
    {
        var buffer = new FrameTickOneActionBuffer(_lifecycle);
        _lifecycle.AppQuit += () => buffer.ReplaceAction(() => _log.Add("saved"));
        _host.Engine.Quit();
        Assert.Equal(["saved"], _log);
    }

    [Fact]
    public void TheEndOfFrameBufferWaitsUntilRequestsStop()
    {
        var buffer = new EndOfFrameOneActionBuffer(_lifecycle, 1);
        buffer.ReplaceAction(() => _log.Add("first"));
        _host.Frame();
        buffer.ReplaceAction(() => _log.Add("second"));
        _host.Frames(2);
        Assert.Empty(_log);
        _host.Frame();
        Assert.Equal(["second"], _log);
    }

    public void Dispose() => _host.Dispose();
}
