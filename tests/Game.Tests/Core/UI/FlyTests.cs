using System.Numerics;
using Core.Registry;
using Core.UI.Fly;
using Engine;
using Services.Commands;

namespace Game.Tests.Core.UI;

public sealed class FlyTests : IDisposable
{
    readonly UiGame _game = new(static catalogue =>
    {
        catalogue.AddTemplate("fly", "FlyCanvas", static () =>
        {
            var canvas = Canvas.Make("fly");
            return canvas.With(new FlyCanvasView { Container = canvas.Transform });
        }, "fly_objects");
        catalogue.AddTemplate("fly", "fly_gold", static () =>
        {
            var particles = new UiParticles();
            return SceneObject.Ui("gold").With(particles, new FlyObject { Particles = particles });
        }, "fly_objects");
    });
    readonly List<string> _heard = [];
    int _counter, _icons;

    public void Dispose() => _game.Dispose();

    /// <summary>The counter ends where it began: it steps back by the amount, and forward by what arrives.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(7, 7)]
    [InlineData(15, 10)]
    [InlineData(4000, 10)]
    public void WhatFliesIsWhatTheCounterGains(int amount, int icons)
    {
        PutCounter();
        Fly(amount);
        Assert.Equal(-amount, _counter);
        _game.Host.Run(0.8f);
        Assert.Equal(0, _icons);
        var commands = _game.Regs.Need<IGameCommandsService>();
        Assert.True(commands.IsPlayerBusy);
        _game.Host.Run(0.8f);
        Assert.False(commands.IsPlayerBusy);
        Assert.Equal((0, icons), (_counter, _icons));
        Assert.Equal(["before", "end", "settled"], _heard);
    }

    [Fact]
    public void WithoutATemplateOrACounterAFlightStillEnds()
    {
        PutCounter();
        Fly(15, "unknown");
        _game.Host.Frame();
        Assert.Equal((0, 1), (_counter, _icons));
        Assert.Equal(["settled", "end"], _heard);

        _heard.Clear();
        Fly(15, type: FlyAttractorTypeEnum.key);
        _game.Host.Run(1.6f);
        Assert.Equal(["before", "end"], _heard);
    }

    [Fact]
    public void ACounterIsFoundByIdOrElseTheFirstThatIsShown()
    {
        var (hidden, shown) = (PutCounter("hidden"), PutCounter("shown"));
        hidden.SceneObject.SetActive(false);
        var fly = _game.Regs.Need<IFlyService>();
        Assert.Same(hidden, fly.GetRegisteredFlyAttractor("gold", "hidden"));
        Assert.Same(shown, fly.GetRegisteredFlyAttractor("gold", "unknown"));
        shown.IsSwitchedOn = false;
        Assert.Same(hidden, fly.GetRegisteredFlyAttractor("gold", null));
        Assert.Null(fly.GetRegisteredFlyAttractor("dice", null));
    }

    FlyAttractorComponent PutCounter(string id = "")
    {
        var counter = new FlyAttractorComponent { Type = FlyAttractorTypeEnum.gold, Id = id };
        counter.BeforeFly.AddListener(amount => _counter += amount);
        counter.CoinArrived.AddListener(amount => (_counter, _icons) = (_counter + amount, _icons + 1));
        counter.FlyEnd.AddListener(() => _heard.Add("settled"));
        SceneObject.Ui("counter").Add(counter);
        return counter;
    }

    void Fly(int amount, string template = "gold", FlyAttractorTypeEnum type = FlyAttractorTypeEnum.gold) => _game.Regs.Need<IFlyService>().Fly(new(
        "", "balance_gold", type.ToString(), null, template, amount, new(_ => _heard.Add("before"), null, () => _heard.Add("end")), Vector3.Zero));
}
