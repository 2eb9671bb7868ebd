using Core.UI.Buttons;
using Core.UI.Popups;

namespace Services.Connectivity;

public sealed class NoInternetPopupViewModel(PopupContainerViewModel container, INoInternetPopupView view, ILogsService logsService, IEventBus? eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    protected override void InitImpl() => View.CloseButtonClicked += Hide;
    protected override void BeforeShowImpl(PopupOpenParams? openParams) { }
    protected override void AfterUninit() => View.CloseButtonClicked -= Hide;
}

public interface INoInternetPopupView : IPopupView;

public sealed class NoInternetPopupView : PopupView, INoInternetPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx BackgroundButton { get; init; }

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new NoInternetPopupViewModel(container, this, regs.Need<ILogsService>(), regs.Resolve<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container)
    {
        CloseButton.Clicked += OnClosePopupButtonClicked;
        BackgroundButton.Clicked += OnClosePopupButtonClicked;
    }

    protected override void DoBeforeShow(PopupOpenParams? openParams) { }

    protected override void AfterDestroy()
    {
        CloseButton.Clicked -= OnClosePopupButtonClicked;
        BackgroundButton.Clicked -= OnClosePopupButtonClicked;
    }
}
