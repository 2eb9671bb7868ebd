using Core.UI.Popups;

namespace Services.Connectivity;

public interface IStateInternetHandler
{
    void HandleNoInternet();
}

public sealed class PopupStateInternetHandler(IPopupsService popupsService) : IStateInternetHandler
{
    public void HandleNoInternet() => popupsService.ShowPopup(new NoInternetPopupId(), null);
}
