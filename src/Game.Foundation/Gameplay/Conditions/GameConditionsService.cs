using Services.Configuration;

namespace Gameplay.Conditions;

public sealed class GameConditionsService(
    IRuntimeConditionsFactory runtimeConditionsFactory, IProjectConfigService projectConfigService, ServiceInitParams? serviceInitArgs,
    ILogsService logsService)
    : Service(serviceInitArgs, logsService), IGameConditionsService
{
    public ConditionRuntime CreateConditionByConfigName(string configName) =>
        CreateConditionModel(projectConfigService.TryGet<GameConditionConfig>(configName, out var config) ? config : null);

    public ConditionRuntime CreateConditionModel(GameConditionConfig? config) => runtimeConditionsFactory.GetRuntimeCondition(() => config);

    public ConditionedConfigModel<T> GetConditionedConfigModel<T>(
        Func<ConditionedValue<string>[]> func, EventWrapper eventWrapper, string rollbackConfigName) =>
        new(func, eventWrapper, rollbackConfigName, this, projectConfigService);

    public ConditionedValueModel<T> GetConditionedValueModel<T>(Func<ConditionedValue<T>[]> func, EventWrapper eventWrapper, T rollbackValue) =>
        new(func, rollbackValue, eventWrapper, this);

    public bool CheckConditionIdPassed(GameConditionConfig? configCondition)
    {
        using var condition = CreateConditionModel(configCondition);
        return condition.IsPassed;
    }

    public void RegisterConditionFactory(string conditionType, IConditionRuntimeFactory conditionFactory) =>
        runtimeConditionsFactory.RegisterRuntimeConditionFactory(conditionType, conditionFactory);

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
