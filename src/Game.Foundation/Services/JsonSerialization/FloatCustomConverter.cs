using System.Globalization;
using Newtonsoft.Json;

namespace Services.JsonSerialization;

/// <summary>Floats are quoted, with at most seven digits: 0.1 is "0.1" and not 0.10000000149.</summary>
public sealed class FloatCustomConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(float) || objectType == typeof(float?);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        switch (reader.TokenType)
        {
            case JsonToken.Null when objectType == typeof(float?): return null;
            case JsonToken.Null:
                EngineConsole.Error($"{nameof(FloatCustomConverter)}: JSON token is null");
                return 0f;
            case JsonToken.String when float.TryParse((string)reader.Value!, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out float parsed):
                return parsed;
            case JsonToken.Integer or JsonToken.Float or JsonToken.Boolean when reader.Value is IConvertible number:
                return number.ToSingle(CultureInfo.InvariantCulture);
            default: throw new JsonSerializationException($"{reader.Value ?? reader.TokenType} is no number. Path '{reader.Path}'.");
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => writer.WriteValue(ToText((float)value!));

    internal static string ToText(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
