using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Multipliers;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>One charge, worth what the roll is played at when it is given.</summary>
public sealed class ChargerRewardsProvider(ChargerService chargerService, int slotIndex, IRollMultiplierService multipliers) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        value.Add(new CallbackRewardData(() =>
        {
            chargerService.AddSlotIndex(slotIndex, multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
            chargerService.CheckChargerCompleted();
        }));
        return value;
    }
}
