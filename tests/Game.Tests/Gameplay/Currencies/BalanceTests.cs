using Core.Events;
using Core.Logging;
using Gameplay.Currencies;
using Services.Profile;
using Services.Storage.Runtime;
using static Gameplay.Currencies.BalanceChangeTypeEnum;

namespace Game.Tests.Gameplay.Currencies;

public sealed class BalanceTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly List<string> _heard = [];

    [Theory]
    [InlineData(10, Withdraw, 30, 0, -30)]
    [InlineData(7, SetZero, 0, 0, -7)]
    [InlineData(7, Deposit, 0, 7, 0)]
    [InlineData(int.MaxValue, Deposit, 5, int.MaxValue, 5)]
    public void EveryChangeIsReportedInOrderBeforeTheCallReturns(int before, BalanceChangeTypeEnum type, int amount, int after, int delta)
    {
        _game.Give("gold", before);
        long revision = Wallet.Revision;
        Listen();
        _game.Currencies.ChangeBalance(new("gold", amount, type, "here", "thing"));
        Assert.Equal([$"balance gold {delta}", "trigger GameBalanceChanged", "anything", $"event gold {delta} {after} here | thing"], _heard);
        Assert.Equal(after, _game.Currencies.GetBalanceValue("gold"));
        Assert.True(Wallet.Revision > revision);
    }

    [Fact]
    public void AListenerThatFailsStopsNeitherTheOthersNorTheRecord()
    {
        _game.Currencies.BalanceChanged += _ => throw new InvalidOperationException();
        Listen();
        _game.Give("gold", 5);
        Assert.Equal(4, _heard.Count);
        Assert.True(Wallet.Revision > 0);
    }

    [Fact]
    public void ACurrencyWithoutABalanceIsLoggedAndStaysSo()
    {
        Listen();
        _game.Give("Gold", 5);
        Assert.Equal(0, _game.Currencies.GetBalanceValue("Gold"));
        Assert.Empty(_heard);
        Assert.Equal(["[currencyType = Gold]", "[currencyType = Gold]"], _game.Logs.At(LogslevelEnum.Error));
    }

    [Fact]
    public void ALoadedWalletRefreshesTheViewsWithoutCountingAsAChange()
    {
        _game.Give("key", 3);
        Listen();
        Wallet.Replace(new WalletProfileComponent([new("GOLD", 80), new("old coin", 2)]));
        Assert.Equal((80, 3), (_game.Currencies.GetBalanceValue("gold"), _game.Currencies.GetBalanceValue("key")));
        Assert.Contains("balance gold 0", _heard);
        Assert.DoesNotContain(_heard, line => line.StartsWith("event", StringComparison.Ordinal));
        Assert.Equal(2, Wallet.GetBalance("old coin").Value);
    }

    [Theory]
    [InlineData(7, 9, 80)]
    [InlineData(9, 7, 50)]
    [InlineData(8, 8, 80)]
    public void TheNewerWalletWinsAsAWhole(long revisionA, long revisionB, int gold)
    {
        var a = Read(revisionA, """{"balanceType":"gold","value":50,"timestamp":9},{"balanceType":"key","value":1}""");
        var b = Read(revisionB, """{"balanceType":"gold","value":80}""");
        var merged = (WalletProfileComponent)a.Merge(new(a, b, DataSourceEnum.Current, DataSourceEnum.Remote));
        Assert.Equal((gold, 1, Math.Max(revisionA, revisionB)), (merged.GetBalance("gold").Value, merged.GetBalance("key").Value, merged.Revision));
    }

    [Fact]
    public void TheWalletHasItsFormAndForgivesDamage()
    {
        var wallet = Read(5, """{"balanceType":"gold"},{"balanceType":"dice","value":-4},"""
            + """{"balanceType":"key","value":1},{"balanceType":"Key","value":2,"timestamp":7}""");
        Assert.Equal((0, 0, 2), (wallet.GetBalance("gold").Value, wallet.GetBalance("dice").Value, wallet.GetBalance("key").Value));
        wallet.ChangeByDelta("dice", 3, 1000, Deposit, "", "");
        Assert.Equal(
            """{"type":"Wallet","rev":6,"v":1,"balances":[{"balanceType":"gold","value":0,"timestamp":0},{"balanceType":"dice","value":3,"timestamp":1000},"""
            + """{"balanceType":"key","value":1,"timestamp":0},{"balanceType":"Key","value":2,"timestamp":7}]}""", _game.Json.Serialize(wallet));
    }

    public void Dispose() => _game.Dispose();

    WalletProfileComponent Wallet => _game.Profile.GetProfileComponent<WalletProfileComponent>();

    WalletProfileComponent Read(long revision, string balances)
    {
        Assert.True(_game.Json.TryDeserialize<ProfileComponent>($$"""{"type":"Wallet","rev":{{revision}},"v":1,"balances":[{{balances}}]}""", out var wallet));
        return (WalletProfileComponent)wallet;
    }

    void Listen()
    {
        _game.Currencies.BalanceChanged += info => _heard.Add($"balance {info.BalanceType} {info.Delta}");
        _game.Currencies.AnythingChanged += () => _heard.Add("anything");
        _game.Events.Subscribe<CommonGameEvents.GameTriggerEvent>(trigger => _heard.Add($"trigger {trigger.Id}"));
        _game.Events.Subscribe<GameCurrencyGameEvents.SoftCurrencyChangedEvent>(
            change => _heard.Add($"event {change.CurrencyString} {change.Delta} {change.NewValue} {change.RequestLocationInfo}"));
    }
}
