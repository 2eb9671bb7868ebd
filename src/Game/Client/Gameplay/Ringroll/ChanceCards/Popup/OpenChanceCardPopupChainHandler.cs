using Core.UI.Popups;

namespace Client.Gameplay.Ringroll.ChanceCards.Popup;

/// <summary>Nobody waits for the chain of a card itself: its last step tells whoever asked for the card.</summary>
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
