using Client.Gameplay.Ringroll.Multipliers;
using Core.Patterns.Decorators;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>Gives everything as often as the roll is played at.</summary>
public sealed class MultiplierRewardsProvider(IDecorator<List<RewardEntity>> next, IRollMultiplierService multipliers, float extraMultiplier = 1)
    : RewardsProvider(next)
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        float factor = MathF.Round(extraMultiplier * multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
        return value.ConvertAll(reward => reward.GetMultiplied(factor));
    }
}
