using Gameplay.Conditions;

namespace Services.Profile;

public sealed class ProfileRegistryIntRuntime : RegistryConditionRuntime
{
    readonly ProfileRegistryIntConditionConfig _config;

    public ProfileRegistryIntRuntime(ProfileRegistryIntConditionConfig config, IProfileService profileService) : base(config, config.Key, profileService)
    {
        _config = config;
        CheckIfReady();
    }

    public override bool IsPassed => ConditionUtils.CheckComparisonIsPassed(_config.CompareType, Value, _config.IntTarget);
    public override float ProgressNormalized => Share(Value, _config.IntTarget);
    public override string ProgressText => $"{Value} / {_config.IntTarget}";

    int Value => Registry.GetInt(_config.Key, 0);
}

public sealed class ProfileRegistryIntRuntimeFactory(ILazy<IProfileService> profileService) : ConditionRuntimeFactory<ProfileRegistryIntConditionConfig>
{
    protected override ConditionRuntime Make(ProfileRegistryIntConditionConfig config) => new ProfileRegistryIntRuntime(config, Need(profileService));
}
