using System.Globalization;
using Core.Utilities;
using Services.Store;
using Services.Store.Products;

namespace Features.Shop.Products;

/// <summary>A product for money. The store's service hands over the goods.</summary>
public sealed class IAPShopProductModel : ShopProductModel
{
    readonly IAPProductConfig _config;
    readonly IIAPService _iapService;

    public IAPShopProductModel(IAPProductConfig config, IIAPService iapService, ShopProductContext context) : base(context)
    {
        (_config, _iapService) = (config, iapService);
        iapService.PurchaseSuccess += OnAnythingBought;
    }

    public override bool IsEnough => _iapService.IsInited;
    public override StorePricesInfo? PriceInfo => _iapService.GetPriceInfo(StoreId);
    public override string Info => LocalizationService.Get("SHOP_PRODUCT_REWARD_LAYOUT").FormatSafely(RewardCount?.ToBeautyShortNumeric(1, minIndex: 2));
    public override bool IsFirstPurchaseBonusAvailable => _iapService.IsFirstPurchaseBonusAvailable(Id);

    public override ShopProductDiscountInfo? DiscountInfo
    {
        get
        {
            float percent = _iapService.GetDiscount(Id);
            string shown = MathF.Round(percent).ToString(CultureInfo.InvariantCulture);
            return new(percent, LocalizationService.Get("SHOP_PRODUCT_DISCOUNT_LABEL", "{0}%").FormatSafely(shown));
        }
    }

    protected override ProductConfig ProductConfig => _config;

    string StoreId => _config.GetStoreSpecificProductId(_iapService.AppStoreName);

    public override void Dispose()
    {
        _iapService.PurchaseSuccess -= OnAnythingBought;
        base.Dispose();
    }

    protected override void DoBuy(string requestPoint) => _iapService.Purchase(new(StoreId, requestPoint, new(DoOnPurchaseSuccess, DoOnPurchaseFailed)));

    /// <summary>Any purchase ends the first-purchase bonus of all products.</summary>
    void OnAnythingBought(IAPPurchasedProductInfo purchase) => DoUpdate();
}
