using Core.Coroutines;
using Core.Registry;
using Engine;
using Gameplay.Currencies.Views;

namespace Game.Tests.Gameplay.Currencies;

public sealed class BalanceViewTests : IDisposable
{
    readonly EconomyGame _game = new();
    string _text = "";
    float _filled;

    public BalanceViewTests() => GlobalRegs.Regs.SetParentDeps(_game.Regs);

    [Fact]
    public void ACounterCountsToItsBalanceAndWaitsForCoinsThatFly()
    {
        _game.Give("gold", 100);
        var counter = Show(new BalanceView { CurrencyType = "gold" });
        counter.ViewModel.SetVisible(new(true));
        _game.Host.Run(0.6f);
        Assert.Equal("100", _text);

        _game.Give("gold", 100);
        _game.Host.Run(0.25f);
        Assert.InRange(int.Parse(_text), 130, 170);
        _game.Host.Run(0.3f);
        Assert.Equal("200", _text);

        counter.SetOffset(-50);
        Assert.Equal("150", _text);
        // The coins have set off before the player is given them.
        _game.Give("gold", 50);
        Assert.Equal("200", _text);
        counter.ResetOffset();
        _game.Host.Run(0.6f);
        Assert.Equal("250", _text);

        _game.Give("gold", 1_499_800);
        _game.Host.Run(0.6f);
        Assert.Equal("1.5M", _text);

        // Nobody is left to show it.
        counter.SceneObject.Destroy();
        _game.Host.Frames(1);
        _game.Give("gold", 1_000_000);
        _game.Host.Run(0.6f);
        Assert.Equal("1.5M", _text);
    }

    [Fact]
    public void TheDiceStandBesideTheirLimit()
    {
        var counter = new DiceLimitedBalanceView { CurrencyType = "dice" };
        counter.NormalizedBalanceChanged.AddListener(share => _filled = share);
        Show(counter);
        int limit = _game.Currencies.GetBalanceModel("dice")!.BalanceRecharger!.MaxValue;
        _game.Give("dice", limit / 2);
        Assert.Equal(($"{limit / 2}/{limit}", 0.5f), (_text, _filled));
    }

    [Fact]
    public void ANumberTellsHowFarItHasCountedAndFallsSilentWhenDisposed()
    {
        var number = new ReactiveInt(_game.Regs.Need<ICoroutineService>(), 10);
        var steps = new List<(int Start, int Target, float Progress)>();
        number.AnimationUpdated += (start, target, progress) => steps.Add((start, target, progress));
        number.SetValue(30, animated: true);
        _game.Host.Run(0.6f);
        Assert.All(steps, static step => Assert.Equal((10, 30), (step.Start, step.Target)));
        Assert.Equal(steps.OrderBy(static step => step.Progress), steps);
        Assert.Equal((1, 30), (steps[^1].Progress, number.Value));

        steps.Clear();
        number.SetValue(50, animated: true);
        number.Dispose();
        int left = steps.Count;
        _game.Host.Run(0.6f);
        Assert.Equal(left, steps.Count);
    }

    public void Dispose() => _game.Dispose();

    BalanceView Show(BalanceView counter)
    {
        counter.BalanceChanged.AddListener(text => _text = text);
        SceneObject.Ui("counter").With(counter);
        return counter;
    }
}
