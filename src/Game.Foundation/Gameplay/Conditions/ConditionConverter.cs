using Newtonsoft.Json;
using Services.JsonSerialization;

namespace Gameplay.Conditions;

/// <summary>Reads a condition of any kind into the class that <see cref="ConditionRegistry"/> holds for it.</summary>
public sealed class ConditionConverter : JsonCreationConverter<GameConditionConfig>
{
    const string TypeMember = "conditionType";

    protected override GameConditionConfig Create(Type objectType, JsonRecord record)
    {
        var kind = record.Text(TypeMember);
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
