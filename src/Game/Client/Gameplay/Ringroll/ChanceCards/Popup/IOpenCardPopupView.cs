using Core.UI.Popups;
using Core.UI.Popups.Autoskip;
using Core.UI.Screens;

namespace Client.Gameplay.Ringroll.ChanceCards.Popup;

public interface IOpenCardPopupView : IPopupView, IAutoSkipPopup, IInteractableSetter
{
    event Action? SkipClicked;

    void SetCardShirt(ChanceCardTypeEnum cardType);
}
