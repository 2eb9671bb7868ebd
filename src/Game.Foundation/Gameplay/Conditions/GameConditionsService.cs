using Services.Configuration;

namespace Gameplay.Conditions;

public interface IGameConditionsService : IService
{
    /// <summary>The condition that the project configuration holds under that key. The caller disposes it.</summary>
    ConditionRuntime CreateConditionByConfigName(string configName);

    /// <summary>A missing configuration gives a condition that always passes. The caller disposes it.</summary>
    ConditionRuntime CreateConditionModel(GameConditionConfig? config);

    /// <param name="func">The current alternatives, each naming a configuration key.</param>
    /// <param name="eventWrapper">Raised when the alternatives have changed.</param>
    /// <param name="rollbackConfigName">Used until an alternative passes.</param>
    ConditionedConfigModel<T> GetConditionedConfigModel<T>(Func<ConditionedValue<string>[]> func, EventWrapper eventWrapper, string rollbackConfigName);

    /// <summary>As <see cref="GetConditionedConfigModel{T}"/>, but with the values themselves instead of configuration keys.</summary>
    ConditionedValueModel<T> GetConditionedValueModel<T>(Func<ConditionedValue<T>[]> func, EventWrapper eventWrapper, T rollbackValue);

    /// <summary>Checks the condition once, without keeping it.</summary>
    bool CheckConditionIdPassed(GameConditionConfig? configCondition);

    void RegisterConditionFactory(string conditionType, IConditionRuntimeFactory conditionFactory);
}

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

/// <summary>Makes live conditions of every kind that is registered here or in the <see cref="ConditionRegistry"/>.</summary>
public interface IRuntimeConditionsFactory
{
    /// <summary>A missing configuration and an unknown kind give a condition that always passes.</summary>
    ConditionRuntime GetRuntimeCondition(Func<GameConditionConfig?> configGetter);

    void RegisterRuntimeConditionFactory(string id, IConditionRuntimeFactory factory);
}

public sealed class RuntimeConditionsFactory(IRegs regs, ILogsService logsService) : IRuntimeConditionsFactory
{
    // Configurations may be written by hand. With a wrong capital the kind would be unknown, and an unknown kind always passes.
    readonly Dictionary<string, IConditionRuntimeFactory> _factories = new(StringComparer.OrdinalIgnoreCase);

    public ConditionRuntime GetRuntimeCondition(Func<GameConditionConfig?> configGetter)
    {
        if (configGetter() is not { } config)
        {
            logsService.Warning("Condition config is null. Condition type: ");
            return new AlwaysTrueConditionRuntime();
        }
        if (!_factories.TryGetValue(config.ConditionType, out var factory) && (factory = ConditionRegistry.MakeFactory(config.ConditionType, regs)) is not null)
            _factories[config.ConditionType] = factory;
        if (factory is not null) return factory.Create(config);

        logsService.Error($"Condition factory not found. Condition type: {config.ConditionType}");
        return new AlwaysTrueConditionRuntime();
    }

    public void RegisterRuntimeConditionFactory(string id, IConditionRuntimeFactory factory) => _factories[id] = factory;
}

/// <summary>Used when no condition is configured, or one of an unknown kind. It never raises an event.</summary>
public sealed class AlwaysTrueConditionRuntime() : ConditionRuntime(null);
