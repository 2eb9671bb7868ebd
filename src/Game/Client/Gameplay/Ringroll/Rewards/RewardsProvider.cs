using Core.Patterns.Decorators;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>A link of the chain that works out what a slot gives. The innermost link adds first, so an outer multiplier also takes what it added.</summary>
public abstract class RewardsProvider(IDecorator<List<RewardEntity>>? next = null) : Decorator<List<RewardEntity>>(next), IRewardsProvider;

public interface IRewardsProvider : IDecorator<List<RewardEntity>>;

/// <summary>Adds a fixed list.</summary>
public sealed class DefaultRewardsProvider(IReadOnlyList<RewardEntity>? rewards = null, IDecorator<List<RewardEntity>>? next = null) : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        if (rewards != null) value.AddRange(rewards);
        return value;
    }
}
