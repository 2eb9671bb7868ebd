using Core.UI.Popups;
using Core.UI.Popups.Autoskip;

namespace Gameplay.Rewards.Popup;

public sealed class RewardsPopupPresenterFactory(IRegs regs) : PopupPresenterFactory
{
    public override PopupViewModel Create(IPopupView view, PopupContainerViewModel container) => new RewardsPopupViewModel(
        container, (IRewardsPopupView)view, regs.Resolve<IAutoskipFactory>()!, regs.Resolve<ILogsService>()!, regs.Resolve<IEventBus>());
}
