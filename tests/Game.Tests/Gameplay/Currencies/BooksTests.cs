using Engine;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards.Kinds;
using Services.Store.Products;
using Xunit.Sdk;

namespace Game.Tests.Gameplay.Currencies;

/// <summary>Does anything that changes a balance, in random order, and compares the game's numbers with its own.</summary>
public sealed class BooksTests : IDisposable
{
    const int Cycle = 480, Cap = 40;

    static readonly string[] Currencies = ["dice", "gold", "key", "exp"];

    readonly Dictionary<string, long> _books = Currencies.ToDictionary(currency => currency, _ => 0L);
    EconomyGame _game = new(new MemoryFolder());
    double _secondsInCycle;
    bool _isFull, _hasBought;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void NothingIsCreatedOrLost(int seed)
    {
        RandomSource.Seed(seed);
        var random = RandomSource.Current;
        var log = new Queue<string>();
        for (int step = 0; step < 1500; step++)
        {
            string what = TakeStep(random);
            if (log.Count == 8) log.Dequeue();
            log.Enqueue(what);
            Play(0.5f);
            // Near the end of a cycle a single frame can decide whether a die has come, so a little more time passes.
            if (_secondsInCycle is < 2 or > Cycle - 2) Play(4);

            var actual = Currencies.Select(currency => (currency, _game.Currencies.GetBalanceValue(currency)));
            var expected = Currencies.Select(currency => (currency, int.CreateSaturating(_books[currency])));
            double left = _game.Currencies.GetBalanceModel("dice")!.BalanceRecharger!.ElapsedInSec;
            if (!actual.SequenceEqual(expected) || (!_isFull && Math.Abs(Cycle - _secondsInCycle - left) > 2))
                throw new XunitException($"Step {step}: has {string.Join(' ', actual)} and {left} s to go, should have {string.Join(' ', expected)} "
                    + $"and {Cycle - _secondsInCycle}, after {string.Join("; ", log)}");
            if (!_isFull) _secondsInCycle = Cycle - left;
        }
    }

    public void Dispose() => _game.Dispose();

    string TakeStep(Random random)
    {
        string currency = Currencies[random.Next(Currencies.Length)];
        int amount = random.Next(currency == "exp" ? int.MaxValue : 25);
        int seconds = random.Next(random.Next(3) == 0 ? 30_000 : 600);
        switch (random.Next(20))
        {
            case < 5:
                _game.Rewards.Receive(new([new BalanceRewardData(currency, amount)], "test"));
                _books[currency] += amount;
                return $"reward of {amount} {currency}";
            case < 14:
                var price = new Price([new(currency, amount), new("gold", random.Next(10)), new(currency, random.Next(3))], random.Next(1, 4));
                bool isCovered = price.AggregatedPrices.All(part => _books[part.Key] >= part.Value), isSold = false;
                _game.Currencies.Purchase(new("thing", new FuncPrice(() => price), new(() => isSold = true), "test"));
                Assert.Equal(isCovered, isSold);
                if (isSold) foreach (var (paid, value) in price.AggregatedPrices) _books[paid] -= value;
                return $"purchase for {price} × {price.Multiplier}: {isSold}";
            case 14:
                _game.Store.Purchase(new(IAPConsts.GoldPacks[0], "test"));
                _books["gold"] += _hasBought ? 1500 : 1500 + 1200;
                _hasBought = true;
                return "pack of gold";
            case 15:
                Play(seconds / 10);
                return $"{seconds / 10} s of play";
            case 16:
                MoveClock(-seconds);
                return $"clock {seconds} s back";
            case 17:
                MoveClock(seconds);
                return $"{seconds} s in another window";
            default:
                Play(0.5f);
                bool isCrash = random.Next(2) == 0;
                _game = _game.Restart(seconds, isCrash);
                Pass(seconds);
                return $"{(isCrash ? "crash" : "quit")}, and a start {seconds} s later";
        }
    }

    void Play(float seconds)
    {
        for (float played = 0; played < seconds; played += 0.25f) _game.Host.Frame(0.25f);
        Pass(seconds);
    }

    void MoveClock(int seconds)
    {
        Play(0.5f);
        _game.Host.Platform.Window.IsFocused = false;
        _game.Host.Frame();
        _game.Host.Clock.UtcNow = _game.Host.Clock.UtcNow.AddSeconds(seconds);
        _game.Host.Platform.Window.IsFocused = true;
        _game.Host.Frame();
        Pass(seconds);
    }

    /// <summary>What the player is owed for so much time.</summary>
    void Pass(double seconds)
    {
        if (_isFull && _books["dice"] < Cap) _secondsInCycle = 0;
        _isFull = _books["dice"] >= Cap;
        if (_isFull) return;
        // A clock that is set back takes nothing.
        _secondsInCycle += Math.Max(0, seconds);
        for (; _secondsInCycle >= Cycle && !_isFull; _isFull = _books["dice"] >= Cap)
        {
            _secondsInCycle -= Cycle;
            _books["dice"]++;
        }
    }
}
