using Gameplay.Conditions.Kinds;
using Services.Storage.LocalDatabase;

namespace Gameplay.Conditions.Runtimes;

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
