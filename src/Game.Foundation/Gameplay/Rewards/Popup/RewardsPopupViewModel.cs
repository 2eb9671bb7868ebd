using Core.UI.Popups;
using Core.UI.Popups.Autoskip;

namespace Gameplay.Rewards.Popup;

public sealed class RewardsPopupViewModel : PopupViewModel
{
    readonly IRewardsPopupView _view;
    readonly AutoskipModel _autoskip;

    public RewardsPopupViewModel(
        PopupContainerViewModel container, IRewardsPopupView view, IAutoskipFactory autoskipFactory, ILogsService logsService, IEventBus? eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _autoskip) = (view, autoskipFactory.Create());
        view.CloseButtonClicked += Hide;
        view.SkipClick += view.SetDone;
    }

    protected override void InitImpl() { }

    protected override void BeforeShowImpl(PopupOpenParams? openParams) => LogsService.Verbose($"{openParams}");

    protected override void AfterShowImpl(PopupOpenParams? openParams)
    {
        // Another set of rewards may have been on show.
        _autoskip.Stop();
        if (openParams is RewardsPopupOpenParams { SkipDelay: > 0 and var delay })
        {
            _view.AutoskipView.Run(_autoskip);
            _autoskip.StartIfNotNull(delay, Hide);
        }
        _view.RunReceiveAnimations();
    }

    protected override void BeforeHideImpl(PopupOpenParams openParams) => _autoskip.Stop();

    protected override void AfterUninit()
    {
        _view.CloseButtonClicked -= Hide;
        _view.SkipClick -= _view.SetDone;
    }
}
