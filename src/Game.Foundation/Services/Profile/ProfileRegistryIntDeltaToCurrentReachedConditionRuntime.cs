using Gameplay.Conditions;

namespace Services.Profile;

/// <summary>Counts from the moment in which it is made. The start value lies in the registry as long as it lives.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntime : RegistryConditionRuntime
{
    readonly ProfileRegistryIntDeltaToCurrentReachedConditionConfig _config;

    public ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(
        ProfileRegistryIntDeltaToCurrentReachedConditionConfig config, IProfileService profileService) : base(config, config.RegistryKey, profileService)
    {
        _config = config;
        Registry.SetInt(StartValueKey, Value);
        CheckIfReady();
    }

    public override bool IsPassed => CurrentDeltaValue >= _config.Delta;
    public override float ProgressNormalized => Share(CurrentDeltaValue, _config.Delta);
    public override string ProgressText => $"{CurrentDeltaValue} / {_config.Delta}";

    int CurrentDeltaValue => Value - Registry.GetInt(StartValueKey, 0);
    int Value => Registry.GetInt(_config.RegistryKey, 0);
    string StartValueKey => $"{_config.RegistryKey}_conditionStartValue";

    protected override void OnDispose()
    {
        Registry.RemoveInt(StartValueKey);
        base.OnDispose();
    }
}

public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntimeFactory(ILazy<IProfileService> profileService)
    : ConditionRuntimeFactory<ProfileRegistryIntDeltaToCurrentReachedConditionConfig>
{
    protected override ConditionRuntime Make(ProfileRegistryIntDeltaToCurrentReachedConditionConfig config) =>
        new ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(config, Need(profileService));
}
