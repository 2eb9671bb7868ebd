using Core.UI.Popups;

namespace Services.Connectivity;

public sealed record NoInternetPopupId : IPopupId
{
    public string PopupId => "NoInternet";
}
