namespace Gameplay.Rewards.Popup;
public interface IRewardsPopupView { RewardsGridView GridView { get; } }
