using Core.UI.Popups;

namespace Features.Shop.Popup;

public sealed record ShopPopupId : IPopupId
{
    public string PopupId => "Shop";
}

public sealed class ShopPopupOpenParams(string showPoint, PopupCallbacks? callbacks = null) : PopupOpenParams(showPoint, callbacks: callbacks);
