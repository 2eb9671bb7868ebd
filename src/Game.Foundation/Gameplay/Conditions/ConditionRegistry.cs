namespace Gameplay.Conditions;

/// <summary>Which configuration class belongs to which kind of condition. Letter case of the names does not matter.</summary>
public static class ConditionRegistry
{
    static readonly Lock Gate = new();
    static readonly Dictionary<string, Type> Types = new(StringComparer.InvariantCultureIgnoreCase);

    static ConditionRegistry() => TestReset.Register(() =>
    {
        lock (Gate) Types.Clear();
    });

    public static void RegisterCondition(string? conditionTypeString, Type? conditionConfigType)
    {
        if (string.IsNullOrWhiteSpace(conditionTypeString) || !typeof(GameConditionConfig).IsAssignableFrom(conditionConfigType)) return;

        lock (Gate)
        {
            if (Types.TryGetValue(conditionTypeString, out var existing) && existing != conditionConfigType)
                EngineConsole.Warning($"ConditionRegistry: Duplicate condition type string '{conditionTypeString}'. "
                    + $"Existing: {existing.FullName}, New: {conditionConfigType.FullName}. Overwriting.");
            Types[conditionTypeString] = conditionConfigType;
        }
    }

    public static Type? GetConditionType(string conditionTypeString)
    {
        lock (Gate) return Types.GetValueOrDefault(conditionTypeString);
    }
}
