using Core.UI.Popups;
using Services.Configuration;

namespace Features.Shop.Popup;

/// <summary>Fills the shop with a tile for each product, once.</summary>
public sealed class ShopPopupViewModel : PopupViewModel
{
    readonly IShopPopupView _view;
    readonly IShopService _shopService;
    readonly IConfigProxy<ShopConfig> _config;

    public ShopPopupViewModel(
        PopupContainerViewModel container, IShopPopupView view, IShopService shopService, IConfigProxy<ShopConfig> config, ILogsService logsService,
        IEventBus? eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _shopService, _config) = (view, shopService, config);
        view.CloseButtonClicked += Hide;
    }

    protected override void InitImpl()
    {
        var canvas = Canvas.Size;
        _view.SetGridSpacingX(_config.Config.GetGridSpacingX(canvas.X));
        _view.SetGridSpacingY(_config.Config.GetGridSpacingY(canvas.Y));
        _view.SetGridPaddingTop(_config.Config.GetGridPaddingTop(canvas.Y));

        foreach (var product in _shopService.AllProductModels)
        {
            var tile = _view.GetItemView(product.ViewName).Make();
            tile.Name = product.Id;
            var view = tile.Get<ShopItemView>()!;
            view.Init(product);
            _view.AddItemView(product.ProductGroup, view);
        }
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams) => _view.ScrollToTop();
    protected override void AfterUninit() => _view.CloseButtonClicked -= Hide;
}
