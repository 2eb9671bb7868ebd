using Gameplay.Conditions.Runtimes;

namespace Gameplay.Conditions;

public sealed class RuntimeConditionsFactory(ILogsService logsService) : IRuntimeConditionsFactory
{
    // A configuration may be written by hand: one capital must not open a gate.
    readonly Dictionary<string, IConditionRuntimeFactory> _factories = new(StringComparer.OrdinalIgnoreCase);

    public ConditionRuntime GetRuntimeCondition(Func<GameConditionConfig?> configGetter)
    {
        if (configGetter() is not { } config)
        {
            logsService.Warning("Condition config is null. Condition type: ");
            return new AlwaysTrueConditionRuntime();
        }
        if (_factories.TryGetValue(config.ConditionType, out var factory)) return factory.Create(config);

        logsService.Error($"Condition factory not found. Condition type: {config.ConditionType}");
        return new AlwaysTrueConditionRuntime();
    }

    public void RegisterRuntimeConditionFactory(string id, IConditionRuntimeFactory factory) => _factories[id] = factory;
}
