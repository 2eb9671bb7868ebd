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

/// <summary>Compares the highest room that the player has reached.</summary>
public sealed class GameProgressLevelReachedConditionConfig(int targetValue, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.GameProgressLevelReached), baseConditionArgs)
{
    public GameProgressLevelReachedConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public CompareTypeEnum CompareType { get; private set; } = compareType;
    public int TargetValue { get; private set; } = targetValue;
}

/// <summary>A flag of the registry has that value; one that was never set counts as false.</summary>
public sealed class ProfileRegistryBoolConditionConfig(string key, bool targetValue, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryBoolValue), baseConditionArgs)
{
    public ProfileRegistryBoolConditionConfig() : this("", false) { }

    public string Key { get; private set; } = key;
    public bool TargetValue { get; private set; } = targetValue;
}

/// <summary>Compares a counter of the registry.</summary>
public sealed class ProfileRegistryIntConditionConfig() : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryInt), null)
{
    public string Key { get; init; } = "";
    public int IntTarget { get; init; }
    public CompareTypeEnum CompareType { get; init; }
}

/// <summary>A counter of the registry has grown by that much since the condition was made.</summary>
public sealed class ProfileRegistryIntDeltaToCurrentReachedConditionConfig(string registryKey, int delta, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached), baseConditionArgs)
{
    public ProfileRegistryIntDeltaToCurrentReachedConditionConfig() : this("", 0) { }

    public string RegistryKey { get; private set; } = registryKey;
    public int Delta { get; private set; } = delta;
}

/// <summary>Compares the seconds since the player's very first session.</summary>
public sealed class TimeFromFirstSessionConditionConfig(int thresholdSec, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.TimeFromFirstSession), baseConditionArgs)
{
    public TimeFromFirstSessionConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int ThresholdSec { get; private set; } = thresholdSec;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}
