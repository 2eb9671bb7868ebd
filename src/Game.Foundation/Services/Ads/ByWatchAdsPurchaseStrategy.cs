using Core.UI.Texts;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;

namespace Services.Ads;

public sealed class AdsCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.ADS;
}

/// <summary>Pays by watching advertisements. Each brings one unit of their currency; units that don't cover the price yet are kept.</summary>
public sealed class ByWatchAdsPurchaseStrategy(ByWatchAdsPurchaseStrategy.InitParams args) : IPurchaseStrategy
{
    PurchaseRequestDescription? _description;

    /// <param name="AdLocation">Name of an <see cref="AdLocationClientEnum"/> value.</param>
    /// <param name="AdsService">Null where there are no advertisements.</param>
    /// <param name="BalanceType">That of the price.</param>
    public sealed record InitParams(string AdLocation, IAdsService? AdsService, IGameCurrencyService GameCurrencyService, string BalanceType);

    public event Action? InfoChanged;

    public string ProductId => _description?.GetProductId() ?? "";
    public Price? Price { get; private set; }
    public string PurchaseResultInfo => $"-{AdPrice}{TextSpriteConsts.ToTextSpriteTag(GameCurrencyConsts.ADS)}";
    public bool IsEnough => true;
    public PurchaseButtonStrategyEnum StrategyType => PurchaseButtonStrategyEnum.ByWatchAds;
    public (string Currency, string Price) PriceDescriptionInfo => (GameCurrencyConsts.ADS, $"-{AdPrice}");

    long AdPrice => Price?.Entries.Where(static entry => entry.BalanceType == GameCurrencyConsts.ADS).Sum(static entry => (long)entry.Value) ?? 0;

    public void Setup(Price price, PurchaseRequestDescription description)
    {
        (Price, _description) = (price, description);
        InfoChanged?.Invoke();
    }

    public void Purchase(PurchaseByStrategyParams purchase)
    {
        if (args.AdsService is null) purchase.Fail(new PurchaseFailArgs(ProductId, FailReasonEnum.NotAvailable, "There is nothing to watch."));
        else
            args.AdsService.RunAdCommand(new(
                args.AdLocation, new(purchase.Fail, rewardReceivedCallback: () => OnWatched(purchase)), $"purchase_button_{ProductId}"));
    }

    public void Dispose() { }

    void OnWatched(PurchaseByStrategyParams purchase)
    {
        string requestPoint = _description?.RequestPoint ?? "";
        args.GameCurrencyService.ChangeBalance(new(GameCurrencyConsts.ADS, 1, BalanceChangeTypeEnum.Deposit, $"AdsPurchaseStrategy_{requestPoint}"));
        // If that isn't enough yet, the next advertisement adds to it.
        if (Price is null || !args.GameCurrencyService.IsEnough(Price)) return;
        args.GameCurrencyService.Purchase(new(ProductId, new FuncPrice(() => Price), purchase.PurchaseCallback, requestPoint, _description?.Info ?? ""));
        InfoChanged?.Invoke();
    }
}

public sealed class ByWatchAdsPurchaseStrategyCreator(IRegs regs) : IPurchaseStrategyCreator
{
    public IPurchaseStrategy Create(PurchaseButtonStrategyEnum strategyType, string currencyType, string location) =>
        new ByWatchAdsPurchaseStrategy(new(location, regs.Resolve<IAdsService>(), regs.Need<IGameCurrencyService>(), currencyType));
}
