using Core.UI.Popups;
using Core.UI.Popups.Autoskip;

namespace Gameplay.Rewards.Popup;

public interface IRewardsPopupView : IPopupView, IAutoSkipPopup
{
    RewardsGridView GridView { get; }

    /// <summary>The player does not want to wait for the cells to open.</summary>
    event Action? SkipClick;

    /// <summary>Opens the cells one after the other, and then is ready to close.</summary>
    void RunReceiveAnimations();

    /// <summary>Shows all at once, ready to close.</summary>
    void SetDone();
}
