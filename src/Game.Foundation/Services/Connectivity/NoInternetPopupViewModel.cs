using Core.UI.Popups;

namespace Services.Connectivity;

public sealed class NoInternetPopupViewModel(PopupContainerViewModel container, INoInternetPopupView view, ILogsService logsService, IEventBus? eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    protected override void InitImpl() => View.CloseButtonClicked += Hide;
    protected override void BeforeShowImpl(PopupOpenParams? openParams) { }
    protected override void AfterUninit() => View.CloseButtonClicked -= Hide;
}
