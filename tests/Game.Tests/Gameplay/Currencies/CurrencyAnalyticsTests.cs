using Core.ServiceFramework;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Services.Analytics;

namespace Game.Tests.Gameplay.Currencies;

public sealed class CurrencyAnalyticsTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly Reports _reports = new();

    [Theory]
    [InlineData(BalanceChangeTypeEnum.Withdraw, 5, -5, 8, 3, "spend_virtual_currency")]
    [InlineData(BalanceChangeTypeEnum.Deposit, 3, 3, 8, 11, "earn_virtual_currency")]
    [InlineData(BalanceChangeTypeEnum.Deposit, 0, 0, 8, 8, "spend_virtual_currency")]
    public void EachReceiverHearsOfAChangeInItsOwnWords(BalanceChangeTypeEnum type, int amount, int delta, int before, int after, string firebaseName)
    {
        _game.Give("gold", before);
        _ = new GameBalanceChangedAnalyticsPoint(_reports, _game.Events);
        _game.Currencies.ChangeBalance(new("gold", amount, type, "button", "chair"));
        string values = $"soft_currency=gold oldValueInt={before} {{0}}={delta} newValueInt={after} requestPoint=button | chair";
        Assert.Equal(
        [
            $"Engine soft_currency_changed {string.Format(null, values, "value")}",
            $"AppMetrica soft_currency_changed {string.Format(null, values, "delta")}",
            $"Firebase {firebaseName} {string.Format(null, values, "delta")}",
        ], _reports.Lines);
    }

    [Fact]
    public void PurchasesAreReportedWithWhatThePlayerHad()
    {
        _game.Give("gold", 15);
        _ = new SoftPurchaseSuccessAnalyticsPoint(_reports, _game.Events);
        _ = new SoftPurchaseNotEnoughAnalyticsPoint(_reports, _game.Events, _game.Currencies);
        for (int i = 0; i < 2; i++) _game.Currencies.Purchase(new("chair", new FuncPrice(static () => new([new("gold", 10)])), null, "button", "a chair"));
        Assert.Equal(6, _reports.Lines.Count);
        Assert.Equal("AppMetrica soft_purchase_success soft_id=chair requestPoint=button info=a chair price=10 soft_currency=gold", _reports.Lines[1]);
        Assert.Equal("Firebase spend_virtual_currency item_name=a chair virtual_currency_name=gold value=10", _reports.Lines[2]);
        Assert.Equal("Engine soft_purchase_fail soft_id=a chair price=10 error=a chair soft_currency=gold balance=5", _reports.Lines[3]);
    }

    public void Dispose() => _game.Dispose();

    sealed class Reports() : Service(null, null), IAnalyticsService
    {
        public List<string> Lines { get; } = [];

        public void Register(IAnalyticsHandler analyticsHandler) { }

        public void CallEvent(IReadOnlyDictionary<AnalyticsTypeEnum, AnalyticEventData>? events, bool addCommonParams) => Lines.AddRange(events!.Select(
            one => $"{one.Key} {one.Value.EventName} {string.Join(' ', one.Value.Parameters!.Select(static entry => $"{entry.Key}={entry.Value}"))}"));

        protected override Task InitAsyncInternal() => Task.CompletedTask;
    }
}
