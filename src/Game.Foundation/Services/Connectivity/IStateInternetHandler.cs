using Core.UI.Popups;

namespace Services.Connectivity;

public interface IStateInternetHandler
{
    void HandleNoInternet();
}

public sealed class PopupStateInternetHandler(ILazy<IPopupsService> popupsService) : IStateInternetHandler
{
    public void HandleNoInternet() => popupsService.Value?.ShowPopup(new NoInternetPopupId(), null);
}
