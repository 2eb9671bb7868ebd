using Core.UI.Popups;
using Core.UI.Popups.Autoskip;

namespace Client.Gameplay.Ringroll.ChanceCards.Popup;

public sealed class OpenCardPopupViewModel(
    PopupContainerViewModel container, IOpenCardPopupView view, IAutoskipFactory autoskipFactory, ILogsService logsService, IEventBus? eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    readonly AutoskipModel _autoskip = autoskipFactory.Create();

    protected override void InitImpl() => view.SkipClicked += Skip;

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        view.SetCardShirt((openParams as OpenCardOpenParams)?.ChanceCard?.CardType ?? ChanceCardTypeEnum.x2);
        view.SetInteractive(true);
    }

    protected override void AfterShowImpl(PopupOpenParams? openParams)
    {
        // Another card may have been on show.
        _autoskip.Stop();
        view.AutoskipView.Run(_autoskip);
        _autoskip.StartIfNotNull((openParams as OpenCardOpenParams)?.SkipDelay ?? 0, Skip);
    }

    protected override void BeforeHideImpl(PopupOpenParams openParams) => _autoskip.Stop();

    protected override void AfterUninit() => view.SkipClicked -= Skip;

    void Skip()
    {
        _autoskip.Stop();
        view.SetInteractive(false);
        Hide();
    }
}
