using Gameplay.Conditions;

namespace Services.Profile;

public sealed class ProfileRegistryBoolConditionRuntime : RegistryConditionRuntime
{
    readonly ProfileRegistryBoolConditionConfig _config;

    public ProfileRegistryBoolConditionRuntime(ProfileRegistryBoolConditionConfig config, IProfileService profileService)
        : base(config, config.Key, profileService)
    {
        _config = config;
        CheckIfReady();
    }

    public override bool IsPassed => Registry.GetBool(_config.Key, false) == _config.TargetValue;
}

public sealed class ProfileRegistryBoolConditionRuntimeFactory(ILazy<IProfileService> profileService)
    : ConditionRuntimeFactory<ProfileRegistryBoolConditionConfig>
{
    protected override ConditionRuntime Make(ProfileRegistryBoolConditionConfig config) =>
        new ProfileRegistryBoolConditionRuntime(config, Need(profileService));
}
