using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions.Kinds;

/// <summary>A flag of the local database is set.</summary>
public sealed class LocalDatabaseBoolTrueConditionConfig(string key, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.LocalDatabaseBoolTrue), baseArgs)
{
    public LocalDatabaseBoolTrueConditionConfig() : this("") { }

    public string Key { get; private set; } = key;
}

public sealed class LocalDatabaseBoolTrueConditionRuntime : ConditionRuntime
{
    readonly LocalDatabaseBoolTrueConditionConfig _config;
    readonly ILocalDatabaseService _localDatabaseService;

    public LocalDatabaseBoolTrueConditionRuntime(LocalDatabaseBoolTrueConditionConfig config, ILocalDatabaseService localDatabaseService) : base(config)
    {
        (_config, _localDatabaseService) = (config, localDatabaseService);
        localDatabaseService.Updated += CheckIfReady;
        CheckIfReady();
    }

    public override bool IsPassed => _localDatabaseService.GetBool(_config.Key, false);

    protected override void OnDispose() => _localDatabaseService.Updated -= CheckIfReady;
}

public sealed class LocalDatabaseBoolTrueConditionFactory(ILazy<ILocalDatabaseService> localDatabaseService)
    : ConditionRuntimeFactory<LocalDatabaseBoolTrueConditionConfig>
{
    protected override ConditionRuntime Make(LocalDatabaseBoolTrueConditionConfig config) =>
        new LocalDatabaseBoolTrueConditionRuntime(config, Need(localDatabaseService));
}
