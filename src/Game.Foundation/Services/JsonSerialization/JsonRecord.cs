using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>A JSON object that has been read but not yet become one of ours. Names are found ignoring case.</summary>
/// <param name="json">What is asked.</param>
/// <param name="text">As it was found, to be written back.</param>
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
