using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>Reads records that come in several classes: <see cref="Create"/> picks the class by a member of the text, and the rest is filled in as usual.</summary>
public abstract class JsonCreationConverter<T> : JsonConverter where T : class
{
    public sealed override bool CanWrite => false;

    /// <summary>A new, empty object of the class that the record asks for. Only classes named in code: never one that the text names itself.</summary>
    protected abstract T? Create(Type objectType, JsonRecord record);

    public override bool CanConvert(Type objectType) => typeof(T).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        string place = reader.Path;
        var json = JToken.Load(reader);
        using var members = new JTokenReader(json, place);
        return Read(objectType, json, members, serializer);
    }

    protected T Read(Type objectType, JToken json, JsonReader members, JsonSerializer serializer)
    {
        if (json is not JObject) throw new JsonSerializationException($"A {typeof(T).Name} is an object, and this is none: {json.Type}. Path '{members.Path}'.");
        var created = Create(objectType, new(json)) ?? throw new JsonSerializationException(
            $"The Create method for {typeof(T).FullName} returned null. Ensure that your Create method is properly instantiating an object based on the JSON: {json}");
        serializer.Populate(members, created);
        return created;
    }

    public sealed override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
