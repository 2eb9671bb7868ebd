using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>A JSON object that has been read but not yet become one of ours. Names are found ignoring case.</summary>
public sealed class JsonRecord(JToken json)
{
    public bool Has(string member) => Find(member) is not null;

    /// <summary>The member as text, or null when it is missing, null, or an object or list.</summary>
    public string? Text(string member) => Find(member) is JValue { Value: { } value } ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    /// <summary>The member when it is a whole number, or null.</summary>
    public long? Number(string member) => Find(member) is JValue { Value: long value } ? value : null;

    public void Set(string member, object value) => json[Find(member) is { Parent: JProperty found } ? found.Name : member] = JToken.FromObject(value);

    /// <summary>Takes out every null: a member that is missing keeps its default, and a list has no holes that somebody falls into.</summary>
    public void DropNulls()
    {
        if (json is not JContainer container) return;
        foreach (var value in container.Descendants().Where(static value => value.Type == JTokenType.Null).ToList())
            (value.Parent is JProperty member ? member : value).Remove();
    }

    public override string ToString() => json.ToString(Formatting.None);

    internal void WriteTo(JsonWriter writer) => json.WriteTo(writer);

    JToken? Find(string member) => (json as JObject)?.GetValue(member, StringComparison.OrdinalIgnoreCase);
}
