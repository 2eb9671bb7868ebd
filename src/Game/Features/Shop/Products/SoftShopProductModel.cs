using Core.Utilities;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Services.Ads;
using Services.Store;
using Services.Store.Products;

namespace Features.Shop.Products;

/// <summary>A product for a currency of the game, or for a watched advertisement.</summary>
public sealed class SoftShopProductModel(
    SoftProductConfig config, IGameCurrencyService gameCurrencyService, IPurchaseButtonStrategyFactory strategyFactory, IRewardsService rewardsService,
    ShopProductContext context)
    : ShopProductModel(context)
{
    readonly Price? _price = config.Prices is { Length: > 0 } prices ? new(prices) : null;

    public override bool IsEnough => _price is not null && gameCurrencyService.IsEnough(_price);

    public override StorePricesInfo? PriceInfo => config.Prices switch
    {
        null => null,
        [] => new(null, -1, "-1"),
        [var first, ..] => new(first.BalanceType, first.Value, $"{first.Value}"),
    };

    public override string Info => LocalizationService.Get($"PRODUCT_{Id}", "{0}").FormatSafely(RewardCount);

    protected override ProductConfig ProductConfig => config;

    bool IsForAds => string.Equals(_price?.FirstCurrency, GameCurrencyConsts.ADS, StringComparison.OrdinalIgnoreCase);

    protected override void DoBuy(string requestPoint)
    {
        var callback = new PurchaseCallback(HandOver, DoOnPurchaseFailed);
        if (IsForAds) WatchAd(requestPoint, callback);
        else gameCurrencyService.Purchase(new(Id, new FuncPrice(() => _price), callback, requestPoint, config.Info));
    }

    void WatchAd(string requestPoint, PurchaseCallback callback)
    {
        using var watching = strategyFactory.GetStrategy(
            PurchaseButtonStrategyEnum.ByWatchAds, GameCurrencyConsts.ADS, nameof(AdLocationClientEnum.ShopPurchase));
        if (watching is null)
        {
            callback.Failed(new PurchaseFailArgs(Id, FailReasonEnum.NotAvailable));
            return;
        }
        var description = new GenericRequestDescription(Id, 0, requestPoint);
        watching.Setup(_price!, description);
        watching.Purchase(new(description, callback));
    }

    void HandOver()
    {
        rewardsService.Receive(new(config.RewardsOrEmpty, ""));
        DoOnPurchaseSuccess();
    }
}
