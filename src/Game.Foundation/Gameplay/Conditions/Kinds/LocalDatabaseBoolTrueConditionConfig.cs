namespace Gameplay.Conditions.Kinds;

/// <summary>A flag of the local database is set.</summary>
public sealed class LocalDatabaseBoolTrueConditionConfig(string key, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.LocalDatabaseBoolTrue), baseArgs)
{
    public LocalDatabaseBoolTrueConditionConfig() : this("") { }

    public string Key { get; private set; } = key;
}
