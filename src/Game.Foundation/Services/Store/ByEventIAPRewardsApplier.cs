using Core.UI.Popups;
using Gameplay.Rewards;

namespace Services.Store;

/// <summary>Gives the goods at once, then shows them.</summary>
public sealed class ByEventIAPRewardsApplier(IEventBus eventBus) : IIAPRewardsApplier
{
    public void ApplyRewards(RewardEntity[] rewards) =>
        eventBus.Fire(new RewardEvents.RequestRewardsReceiveEvent(new(rewards, "IAPPurchaseReward", PopupType: new GettingRewardsPopupId())));
}
