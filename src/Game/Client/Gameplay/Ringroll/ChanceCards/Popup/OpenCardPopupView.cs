using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Popups.Autoskip;

namespace Client.Gameplay.Ringroll.ChanceCards.Popup;

/// <summary>One card, which turns its face to the player.</summary>
public sealed class OpenCardPopupView : PopupView, IOpenCardPopupView
{
    public required BaseButtonEx SkipButtonView { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }

    // Outputs for the template.

    /// <summary>The sprite of the face.</summary>
    public EngineEventString CardIconChanged { get; } = new();

    public EngineEvent BecameInteractive { get; } = new();
    public EngineEvent BecameBlocked { get; } = new();

    public event Action? SkipClicked;

    public void SetCardShirt(ChanceCardTypeEnum cardType) => CardIconChanged.Invoke($"opencard_{cardType}");

    public void SetInteractive(bool isInteractive) => (isInteractive ? BecameInteractive : BecameBlocked).Invoke();

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs)
    {
        SkipButtonView.Clicked += OnSkipClicked;
        return new OpenCardPopupViewModel(
            container, this, regs.Resolve<IAutoskipFactory>()!, regs.Resolve<ILogsService>()!, regs.Resolve<IEventBus>());
    }

    protected override void AfterInit(PopupContainerViewModel container) { }
    protected override void DoBeforeShow(PopupOpenParams? openParams) { }
    protected override void AfterDestroy() => SkipButtonView.Clicked -= OnSkipClicked;

    void OnSkipClicked() => SkipClicked?.Invoke();
}
