using Newtonsoft.Json;
using Services.JsonSerialization;

namespace Gameplay.Conditions;

/// <summary>
/// The kinds of condition. Each feature registers its own in its pre-install step, before any configuration that may contain them is read.
/// The names are not case-sensitive.
/// </summary>
public static class ConditionRegistry
{
    static readonly Lock Gate = new();
    static readonly Dictionary<string, Type> Types = new(StringComparer.InvariantCultureIgnoreCase);
    static readonly Dictionary<string, Func<IRegs, IConditionRuntimeFactory>> Factories = new(StringComparer.InvariantCultureIgnoreCase);

    static ConditionRegistry() => TestReset.Register(() =>
    {
        lock (Gate)
        {
            Types.Clear();
            Factories.Clear();
        }
    });

    /// <summary>Registers a kind: its name, the class of its settings, and the factory of its live conditions.</summary>
    /// <param name="kind">Its name is what "conditionType" holds.</param>
    /// <param name="makeFactory">Called when the first condition of this kind is created: by then the services exist.</param>
    public static void Register<TConfig>(Enum kind, Func<IRegs, IConditionRuntimeFactory> makeFactory) where TConfig : GameConditionConfig
    {
        RegisterCondition(kind.ToString(), typeof(TConfig));
        lock (Gate) Factories[kind.ToString()] = makeFactory;
    }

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

    /// <summary>Null for a kind that has none.</summary>
    public static IConditionRuntimeFactory? MakeFactory(string kind, IRegs regs)
    {
        Func<IRegs, IConditionRuntimeFactory>? make;
        lock (Gate) make = Factories.GetValueOrDefault(kind);
        return make?.Invoke(regs);
    }
}

/// <summary>Reads a condition of any kind into the class that <see cref="ConditionRegistry"/> holds for it.</summary>
public sealed class ConditionConverter : JsonCreationConverter<GameConditionConfig>
{
    const string TypeMember = "conditionType";

    protected override GameConditionConfig Create(Type objectType, JsonRecord record)
    {
        string? kind = record.Text(TypeMember);
        var (config, problem) = TryCreate(objectType, record, kind);
        if (config is not null) return config;

        EngineConsole.Error($"ConditionConverter: {problem}");
        throw new JsonSerializationException($"Could not create GameConditionConfig. Condition type '{kind ?? "MISSING"}' not recognized or creation failed. "
            + "Check logs and ensure the type is registered.");
    }

    static (GameConditionConfig? Config, string? Problem) TryCreate(Type objectType, JsonRecord record, string? kind)
    {
        if (!record.Has(TypeMember)) return (null, $"JSON object does not contain '{TypeMember}' field.");
        if (string.IsNullOrWhiteSpace(kind)) return (null, $"'{TypeMember}' field is null or empty in JSON object.");
        if (ConditionRegistry.GetConditionType(kind) is not { } type) return (null, $"No registered type found for conditionType '{kind}'.");
        if (!type.IsAssignableTo(objectType)) return (null, $"Condition '{kind}' stands where only {objectType} is allowed.");
        try
        {
            return ((GameConditionConfig?)Activator.CreateInstance(type), null);
        }
        catch (Exception error)
        {
            return (null, $"Failed to create instance of type {type} for condition '{kind}'. Error: {error}");
        }
    }
}
