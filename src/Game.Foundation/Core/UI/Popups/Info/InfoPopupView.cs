using Core.UI.Buttons;

namespace Core.UI.Popups.Info;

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
        new InfoPopupViewModel(container, this, regs.Resolve<ILogsService>()!, regs.Resolve<IEventBus>());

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
