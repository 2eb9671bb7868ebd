using Core.UI.Popups;
using Services.Store.Products;

namespace Features.Shop.Popup;

public interface IShopPopupView : IPopupView
{
    /// <summary>The template of that name; without one, the first.</summary>
    Template GetItemView(string viewName);

    /// <summary>Puts a tile into the section of its group; without one, into the last.</summary>
    void AddItemView(ShopProductGroupEnum productGroup, ShopItemView view);

    void ScrollToTop();
    void SetGridSpacingX(float spacingX);
    void SetGridSpacingY(float spacingY);
    void SetGridPaddingTop(float paddingTop);
}
