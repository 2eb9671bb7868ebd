using Services.Profile;

namespace Gameplay.Rewards.Kinds;

/// <summary>Raises a number in the profile's registry.</summary>
public sealed class RegistryIntRewardData(string registryKey, int count) : RewardEntity(RewardTypeEnum.registryint, count)
{
    public RegistryIntRewardData() : this("", 1) { }

    public string RegistryKey { get; private set; } = registryKey;

    public override string? AppliedToTargetId => "registry";
    public override string SpriteAssetName => $"reward_registry_{RegistryKey}".ToLowerInvariant();
    public override string RewardId => RewardUtils.GetRegistryIntRewardId(RegistryKey);
    public override string FlyAttractorType => "generic";
    public override string FlyTemplateId => "generic";
    public override string FlySpriteId => SpriteAssetName;
    public override string ShortInfo => $"{Type} {RegistryKey} {Count}";

    public override RewardEntity GetMultiplied(float multiplier) => GetClone(MultiplyCount(multiplier));
    public override RewardEntity GetClone(int newCount) => new RegistryIntRewardData(RegistryKey, newCount);
}

public sealed class RegistryRewardApplier(IProfileService profileService) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not RegistryIntRewardData reward) return false;
        profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(reward.RegistryKey, reward.Count);
        return true;
    }
}
