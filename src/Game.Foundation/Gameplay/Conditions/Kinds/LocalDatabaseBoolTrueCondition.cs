using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions.Kinds;

/// <summary>A flag of the local database is set.</summary>
public sealed class LocalDatabaseBoolTrueConditionConfig(string key, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.LocalDatabaseBoolTrue), baseArgs)
{
    public LocalDatabaseBoolTrueConditionConfig() : this("") { }

    public string Key { get; private set; } = key;
}

public sealed class LocalDatabaseBoolTrueConditionRuntime(LocalDatabaseBoolTrueConditionConfig config, ILocalDatabaseService database)
    : ConditionRuntime(config)
{
    protected internal override void OnStart()
    {
        Watch(h => database.Updated += h, h => database.Updated -= h, CheckIfReady);
        CheckIfReady();
    }

    protected override bool Evaluate() => database.GetBool(config.Key, false);
}

public sealed class LocalDatabaseBoolTrueConditionFactory(ILocalDatabaseService database)
    : ConditionRuntimeFactory<LocalDatabaseBoolTrueConditionConfig>(config => new LocalDatabaseBoolTrueConditionRuntime(config, database));
