using Client.Gameplay.Ringroll.InSlotItems;
using Core.Patterns.Decorators;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>Adds what the item lying on the slot gives.</summary>
public sealed class InnerItemRewardsProvider(IDecorator<List<RewardEntity>> next, InSlotItemViewModel inSlotItem) : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        value.AddRange(inSlotItem.GetInslotRewards());
        return value;
    }
}
