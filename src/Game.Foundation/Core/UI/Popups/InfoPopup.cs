using Core.UI.Buttons;

namespace Core.UI.Popups;

public sealed record InfoPopupId : IPopupId
{
    public string PopupId => "Info";
}

public sealed class InfoPopupOpenParams(string info, string buttonText, PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks)
{
    public string Info { get; } = info;
    public string ButtonText { get; } = buttonText;
}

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

public interface IInfoPopupView : IPopupView
{
    void SetInfo(string text);
    void SetButtonText(string text);
}

/// <summary>A message with one button; everything that can be tapped closes it.</summary>
public sealed class InfoPopupView : PopupView, IInfoPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx BackgroundButton { get; init; }

    // Outputs for the template.
    public EngineEventString InfoChanged { get; } = new();
    public EngineEventString ButtonTextChanged { get; } = new();

    public void SetInfo(string text) => InfoChanged.Invoke(text);
    public void SetButtonText(string text) => ButtonTextChanged.Invoke(text);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new InfoPopupViewModel(container, this, regs.Need<ILogsService>(), regs.Resolve<IEventBus>());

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
