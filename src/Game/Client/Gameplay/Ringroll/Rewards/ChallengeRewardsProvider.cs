using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Multipliers;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rewards;

/// <summary>Starts a challenge, whose own rewards are multiplied like the roll's.</summary>
public sealed class ChallengeRewardsProvider(IProfileService profileService, IChallengeService challengeService, MultiplierInfo multiplier) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        var type = challengeService.GetChallengeType(profileService.GlobalProgressLevelInt);
        var action = type switch
        {
            ChallengeTypeEnum.Tower => RewardActionTypeEnum.StartTower,
            ChallengeTypeEnum.LuckyBox => RewardActionTypeEnum.StartLuckyBox,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No challenge of this kind can be started."),
        };
        value.Add(new CustomActionRewardData(action, multiplier.TotalMultiplier));
        return value;
    }
}
