using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Popups.Info;
using Gameplay.Currencies.Purchases;

namespace Features.Shop.Products;

/// <summary>Tells the player how a purchase went.</summary>
public interface IProductPurchaseResultHandler
{
    void PurchaseSuccess(ShopProductModel productModel);

    /// <param name="failArgs">Null when the player has been told already.</param>
    void PurchaseFailed(ShopProductModel productModel, PurchaseFailArgs? failArgs);
}

public sealed class ShopProductPurchaseResultHandler(IPopupsService popupsService, ILocalizationService localizationService) : IProductPurchaseResultHandler
{
    /// <summary>The goods speak for themselves.</summary>
    public void PurchaseSuccess(ShopProductModel productModel) { }

    public void PurchaseFailed(ShopProductModel productModel, PurchaseFailArgs? failArgs)
    {
        if (failArgs?.ReasonType != FailReasonEnum.NotEnough) return;
        popupsService.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams(
            localizationService.Get(ShopLocalizationConsts.PURCHASE_NOT_ENOUGH), localizationService.Get(ShopLocalizationConsts.PURCHASE_BUTTON_OK)));
    }
}
