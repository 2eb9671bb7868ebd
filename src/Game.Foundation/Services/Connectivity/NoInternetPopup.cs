using Core.UI.Buttons;
using Core.UI.Popups;

namespace Services.Connectivity;

public sealed class NoInternetPopupViewModel(PopupContainerViewModel container, INoInternetPopupView view, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus);

public interface INoInternetPopupView : IPopupView;

public sealed class NoInternetPopupView : PopupView, INoInternetPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx BackgroundButton { get; init; }

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton, BackgroundButton];

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new NoInternetPopupViewModel(container, this, regs.Need<ILogsService>(), regs.Need<IEventBus>());
}
