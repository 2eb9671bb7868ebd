namespace Core.UI.Popups.Info;

public sealed class InfoPopupViewModel : PopupViewModel
{
    readonly IInfoPopupView _view;

    public InfoPopupViewModel(PopupContainerViewModel container, IInfoPopupView view, ILogsService logsService, IEventBus? eventBus)
        : base(container, view, logsService, eventBus)
    {
        _view = view;
        view.CloseButtonClicked += Hide;
    }

    protected override void InitImpl() { }

    /// <summary>Without texts of its own an opening shows those of the last one.</summary>
    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        if (openParams is not InfoPopupOpenParams texts) return;
        _view.SetInfo(texts.Info);
        _view.SetButtonText(texts.ButtonText);
    }
}
