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

/// <summary>Base of the conditions that watch one value of the registry.</summary>
public abstract class RegistryConditionRuntime(GameConditionConfig config, string key, IProfileService profile) : ConditionRuntime(config)
{
    protected RegistryProfileComponent Registry { get; } = profile.GetProfileComponent<RegistryProfileComponent>();

    protected internal override void OnStart()
    {
        Watch<EventHandler<RegistryChangeInfo>>(h => Registry.RegistryChanged += h, h => Registry.RegistryChanged -= h, (_, change) =>
        {
            if (change.Key.Equals(key, StringComparison.OrdinalIgnoreCase)) CheckIfReady();
        });
        CheckIfReady();
    }

    protected static float Share(int value, int target) => target == 0 ? 1 : (float)value / target;
}

/// <summary>A flag of the registry has that value; one that was never set counts as false.</summary>
public sealed class ProfileRegistryBoolConditionConfig(string key, bool targetValue, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryBoolValue), baseConditionArgs)
{
    public ProfileRegistryBoolConditionConfig() : this("", false) { }

    public string Key { get; private set; } = key;
    public bool TargetValue { get; private set; } = targetValue;
}

public sealed class ProfileRegistryBoolConditionRuntime(ProfileRegistryBoolConditionConfig config, IProfileService profile)
    : RegistryConditionRuntime(config, config.Key, profile)
{
    protected override bool Evaluate() => Registry.GetBool(config.Key, false) == config.TargetValue;
}

public sealed class ProfileRegistryBoolConditionRuntimeFactory(IProfileService profile)
    : ConditionRuntimeFactory<ProfileRegistryBoolConditionConfig>(config => new ProfileRegistryBoolConditionRuntime(config, profile));

/// <summary>Compares a counter of the registry.</summary>
public sealed class ProfileRegistryIntConditionConfig() : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryInt), null)
{
    public string Key { get; init; } = "";
    public int IntTarget { get; init; }
    public CompareTypeEnum CompareType { get; init; }
}

public sealed class ProfileRegistryIntRuntime(ProfileRegistryIntConditionConfig config, IProfileService profile)
    : RegistryConditionRuntime(config, config.Key, profile)
{
    public override float ProgressNormalized => Share(Value, config.IntTarget);
    public override string ProgressText => $"{Value} / {config.IntTarget}";

    int Value => Registry.GetInt(config.Key, 0);

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, Value, config.IntTarget);
}

public sealed class ProfileRegistryIntRuntimeFactory(IProfileService profile)
    : ConditionRuntimeFactory<ProfileRegistryIntConditionConfig>(config => new ProfileRegistryIntRuntime(config, profile));

/// <summary>A counter of the registry has grown by that much since the condition was made.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionConfig(string registryKey, int delta, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached), baseConditionArgs)
{
    public ProfileRegistryIntDeltaToCurrentReachedConditionConfig() : this("", 0) { }

    public string RegistryKey { get; private set; } = registryKey;
    public int Delta { get; private set; } = delta;

    /// <summary>Registry key of the counter's value when the condition was created.</summary>
    public string StartValueKey => $"{RegistryKey}_conditionStartValue";
}

/// <summary>Counts from its creation. The start value is in the registry until the condition is disposed.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(
    ProfileRegistryIntDeltaToCurrentReachedConditionConfig config, IProfileService profile) : RegistryConditionRuntime(config, config.RegistryKey, profile)
{
    public override float ProgressNormalized => Share(CurrentDeltaValue, config.Delta);
    public override string ProgressText => $"{CurrentDeltaValue} / {config.Delta}";

    int CurrentDeltaValue => Value - Registry.GetInt(config.StartValueKey, 0);
    int Value => Registry.GetInt(config.RegistryKey, 0);

    protected internal override void OnStart()
    {
        Registry.SetInt(config.StartValueKey, Value);
        base.OnStart();
    }

    protected override bool Evaluate() => CurrentDeltaValue >= config.Delta;
    protected override void OnDispose() => Registry.RemoveInt(config.StartValueKey);
}

public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionRuntimeFactory(IProfileService profile)
    : ConditionRuntimeFactory<ProfileRegistryIntDeltaToCurrentReachedConditionConfig>(
        config => new ProfileRegistryIntDeltaToCurrentReachedConditionRuntime(config, profile));
