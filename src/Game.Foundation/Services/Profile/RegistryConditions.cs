using Gameplay.Conditions;

namespace Services.Profile;

/// <summary>The kinds of condition that ask the player's profile. The names are what "conditionType" holds.</summary>
public enum ProfileConditionTypeEnum
{
    GameProgressLevelReached = 0,
    ProfileRegistryBoolValue = 1,
    ProfileRegistryInt = 2,
    ProfileRegistryIntDeltaToCurrentReached = 3,
    TimeFromFirstSession = 4,
}

/// <summary>Base of the conditions that watch one value of the registry. The derived constructor makes the first check.</summary>
public abstract class RegistryConditionRuntime : ConditionRuntime
{
    readonly string _key;

    protected RegistryConditionRuntime(GameConditionConfig config, string key, IProfileService profileService) : base(config)
    {
        _key = key;
        Registry = profileService.GetProfileComponent<RegistryProfileComponent>();
        Registry.RegistryChanged += OnRegistryChanged;
    }

    protected RegistryProfileComponent Registry { get; }

    protected override void OnDispose() => Registry.RegistryChanged -= OnRegistryChanged;

    protected static float Share(int value, int target) => target == 0 ? 1 : (float)value / target;

    void OnRegistryChanged(object? sender, RegistryChangeInfo change)
    {
        if (change.Key.Equals(_key, StringComparison.OrdinalIgnoreCase)) CheckIfReady();
    }
}

/// <summary>A flag of the registry has that value; one that was never set counts as false.</summary>
public sealed class ProfileRegistryBoolConditionConfig(string key, bool targetValue, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryBoolValue), baseConditionArgs)
{
    public ProfileRegistryBoolConditionConfig() : this("", false) { }

    public string Key { get; private set; } = key;
    public bool TargetValue { get; private set; } = targetValue;
}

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

/// <summary>Compares a counter of the registry.</summary>
public sealed class ProfileRegistryIntConditionConfig() : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryInt), null)
{
    public string Key { get; init; } = "";
    public int IntTarget { get; init; }
    public CompareTypeEnum CompareType { get; init; }
}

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

/// <summary>A counter of the registry has grown by that much since the condition was made.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionConfig(string registryKey, int delta, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached), baseConditionArgs)
{
    public ProfileRegistryIntDeltaToCurrentReachedConditionConfig() : this("", 0) { }

    public string RegistryKey { get; private set; } = registryKey;
    public int Delta { get; private set; } = delta;

    /// <summary>Where the counter stood when the condition was made, as long as that lives.</summary>
    public string StartValueKey => $"{RegistryKey}_conditionStartValue";
}

/// <summary>Counts from the moment in which it is made. The start value lies in the registry as long as it lives.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntime : RegistryConditionRuntime
{
    readonly ProfileRegistryIntDeltaToCurrentReachedConditionConfig _config;

    public ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(
        ProfileRegistryIntDeltaToCurrentReachedConditionConfig config, IProfileService profileService) : base(config, config.RegistryKey, profileService)
    {
        _config = config;
        Registry.SetInt(_config.StartValueKey, Value);
        CheckIfReady();
    }

    public override bool IsPassed => CurrentDeltaValue >= _config.Delta;
    public override float ProgressNormalized => Share(CurrentDeltaValue, _config.Delta);
    public override string ProgressText => $"{CurrentDeltaValue} / {_config.Delta}";

    int CurrentDeltaValue => Value - Registry.GetInt(_config.StartValueKey, 0);
    int Value => Registry.GetInt(_config.RegistryKey, 0);

    protected override void OnDispose()
    {
        Registry.RemoveInt(_config.StartValueKey);
        base.OnDispose();
    }
}

public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntimeFactory(ILazy<IProfileService> profileService)
    : ConditionRuntimeFactory<ProfileRegistryIntDeltaToCurrentReachedConditionConfig>
{
    protected override ConditionRuntime Make(ProfileRegistryIntDeltaToCurrentReachedConditionConfig config) =>
        new ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(config, Need(profileService));
}
