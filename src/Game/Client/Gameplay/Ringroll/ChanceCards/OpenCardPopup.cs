using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Screens;

namespace Client.Gameplay.Ringroll.ChanceCards.Popup;

public sealed record OpenCardPopupId : IPopupId
{
    public string PopupId => "OpenCard";
}

/// <param name="skipDelay">Seconds after which the card closes by itself; never at 0.</param>
public sealed class OpenCardOpenParams(ChanceCard? chanceCard, float skipDelay, PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks)
{
    public ChanceCard? ChanceCard { get; } = chanceCard;
    public float SkipDelay { get; } = skipDelay;
}

public sealed class OpenCardPopupViewModel(
    PopupContainerViewModel container, IOpenCardPopupView view, IAutoskipFactory autoskipFactory, ILogsService logsService, IEventBus eventBus)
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
        // The countdown of another card may still be running.
        _autoskip.Stop();
        view.AutoskipView.Run(_autoskip);
        _autoskip.StartIfNotNull((openParams as OpenCardOpenParams)?.SkipDelay ?? 0, Skip);
    }

    protected override void BeforeHideImpl(PopupOpenParams openParams) => _autoskip.Stop();

    void Skip()
    {
        _autoskip.Stop();
        view.SetInteractive(false);
        Hide();
    }
}

public interface IOpenCardPopupView : IPopupView, IAutoSkipPopup, IInteractableSetter
{
    event Action? SkipClicked;

    void SetCardShirt(ChanceCardTypeEnum cardType);
}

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
        SkipButtonView.Clicked += () => SkipClicked?.Invoke();
        return new OpenCardPopupViewModel(
            container, this, regs.Need<IAutoskipFactory>(), regs.Need<ILogsService>(), regs.Need<IEventBus>());
    }
}

/// <summary>The end of the chain needs no callback: its last step already runs the caller's.</summary>
public sealed class OpenCardChainParams : ChainParams
{
    public override void EndChain() { }
    public override void Error(FailArgs failArgs) { }
}

/// <param name="skipDelay">Seconds after which the card closes by itself.</param>
public sealed class OpenChanceCardPopupChainHandler(IPopupsService popupsService, ChanceCard card, float skipDelay, ILogsService logsService)
    : OpenPopupChainHandler(popupsService, logsService)
{
    protected override IPopupId PopupId => new OpenCardPopupId();
    protected override PopupOpenParams CreateOpenParams(PopupCallbacks callbacks) => new OpenCardOpenParams(card, skipDelay, callbacks);
}
