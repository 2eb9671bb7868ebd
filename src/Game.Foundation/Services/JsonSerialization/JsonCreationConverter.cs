using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>
/// Reads records that come in several classes: <see cref="Create"/> picks the class by a member of the text, and the rest is filled in as usual.
/// </summary>
public abstract class JsonCreationConverter<T> : JsonConverter where T : class
{
    public sealed override bool CanWrite => false;

    /// <summary>Creates an empty object of the class that the record asks for: one of a fixed set, never any class that the text names.</summary>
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
        if (json is not JObject)
            throw new JsonSerializationException($"A {typeof(T).Name} is an object, and this is none: {json.Type}. Path '{members.Path}'.");
        var created = Create(objectType, new(json)) ?? throw new JsonSerializationException(
            $"The Create method for {typeof(T).FullName} returned null. "
            + $"Ensure that your Create method is properly instantiating an object based on the JSON: {json}");
        serializer.Populate(members, created);
        return created;
    }

    public sealed override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}

/// <summary>A JSON object that was parsed, but not yet converted into one of the game's classes. Member names are not case-sensitive.</summary>
/// <param name="json">Where members are looked up.</param>
/// <param name="text">The original text, to be written back unchanged.</param>
public sealed class JsonRecord(JToken json, string? text = null)
{
    public bool Has(string member) => Find(member) is not null;

    /// <summary>The member as text, or null when it is missing, null, or an object or list.</summary>
    public string? Text(string member) => Find(member) is JValue { Value: { } value } ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    /// <summary>The member when it is a whole number, or null.</summary>
    public long? Number(string member) => Find(member) is JValue { Value: long value } ? value : null;

    public void Set(string member, object value) => json[Find(member) is { Parent: JProperty found } ? found.Name : member] = JToken.FromObject(value);

    public override string ToString() => text ?? json.ToString(Formatting.None);

    internal void WriteTo(JsonWriter writer)
    {
        if (text is null) json.WriteTo(writer);
        else writer.WriteRawValue(text);
    }

    JToken? Find(string member) => (json as JObject)?.GetValue(member, StringComparison.OrdinalIgnoreCase);
}
