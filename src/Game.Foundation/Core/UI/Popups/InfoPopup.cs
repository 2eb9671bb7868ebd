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

    /// <summary>Empty for the default title.</summary>
    public string TitleKey { get; init; } = "";
}

public sealed class InfoPopupViewModel(PopupContainerViewModel container, IInfoPopupView view, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    /// <summary>If the popup is opened without texts, it shows those of the last time.</summary>
    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        if (openParams is not InfoPopupOpenParams texts) return;
        view.SetTitle(texts.TitleKey);
        view.SetInfo(texts.Info);
        view.SetButtonText(texts.ButtonText);
    }
}

public interface IInfoPopupView : IPopupView
{
    void SetTitle(string key);
    void SetInfo(string text);
    void SetButtonText(string text);
}

/// <summary>A message with one button; everything that can be tapped closes it.</summary>
public sealed class InfoPopupView : PopupView, IInfoPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx BackgroundButton { get; init; }

    // Outputs for the template.
    public EngineEventString TitleKeyChanged { get; } = new();
    public EngineEventString InfoChanged { get; } = new();
    public EngineEventString ButtonTextChanged { get; } = new();

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton, BackgroundButton];

    public void SetTitle(string key) => TitleKeyChanged.Invoke(key);
    public void SetInfo(string text) => InfoChanged.Invoke(text);
    public void SetButtonText(string text) => ButtonTextChanged.Invoke(text);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new InfoPopupViewModel(container, this, regs.Need<ILogsService>(), regs.Need<IEventBus>());
}
