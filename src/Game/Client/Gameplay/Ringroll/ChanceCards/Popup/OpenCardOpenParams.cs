using Core.UI.Popups;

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
