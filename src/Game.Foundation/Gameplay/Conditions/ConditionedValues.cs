namespace Gameplay.Conditions;

/// <summary>One alternative. The heaviest that passes is chosen; without a condition it always passes.</summary>
public sealed record ConditionedValue<T>(
    T Value,
    int Weight,
    GameConditionConfig? Condition = null);

/// <summary>Values to choose from by conditions.</summary>
public sealed record ConditionedValuesConfig<T>(
    T RollbackValue,
    ConditionedValue<T>[] ConfigValues)
{
    public ConditionedValue<T>[] ConfigValues { get; init; } = ConfigValues ?? [];
}

/// <summary>Configuration keys to choose from by conditions.</summary>
public sealed record ConditionedConfig(
    string RollbackConfigName,
    ConditionedValue<string>[] ConfigNames)
{
    public ConditionedValue<string>[] ConfigNames { get; init; } = ConfigNames ?? [];
}
