using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;

namespace Services.JsonSerialization;

/// <summary>"1.5,-2,": the comma at the end belongs to the format.</summary>
public sealed class Vector2CustomConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Vector2);

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
        {
            EngineConsole.Error($"{nameof(Vector2CustomConverter)}: JSON token is null");
            return Vector2.Zero;
        }
        string[] pieces = VectorText.Split(reader);
        return new Vector2(VectorText.Piece(pieces, 0), VectorText.Piece(pieces, 1));
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var vector = (Vector2)value!;
        writer.WriteValue($"{FloatCustomConverter.ToText(vector.X)},{FloatCustomConverter.ToText(vector.Y)},");
    }
}

/// <summary>"1,2.5,0".</summary>
public sealed class Vector3CustomConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Vector3);

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return Vector3.Zero;
        string[] pieces = VectorText.Split(reader);
        return new Vector3(VectorText.Piece(pieces, 0), VectorText.Piece(pieces, 1), VectorText.Piece(pieces, 2));
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var vector = (Vector3)value!;
        writer.WriteValue($"{FloatCustomConverter.ToText(vector.X)},{FloatCustomConverter.ToText(vector.Y)},{FloatCustomConverter.ToText(vector.Z)}");
    }
}

/// <summary>Reads the pieces of a vector's text. One that is missing or no number counts as 0.</summary>
static class VectorText
{
    public static string[] Split(JsonReader reader) => reader.TokenType is JsonToken.StartObject or JsonToken.StartArray
        ? throw new JsonSerializationException($"A vector is a text such as \"1,2\". Path '{reader.Path}'.")
        : Convert.ToString(reader.Value, CultureInfo.InvariantCulture)!.Split(',');

    public static float Piece(string[] pieces, int index) =>
        index < pieces.Length && float.TryParse(pieces[index], NumberStyles.Any, CultureInfo.InvariantCulture, out float value) ? value : 0;
}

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
            case JsonToken.String when float.TryParse((string)reader.Value!, CultureInfo.InvariantCulture, out float parsed):
                return parsed;
            case JsonToken.Integer or JsonToken.Float or JsonToken.Boolean when reader.Value is IConvertible number:
                return number.ToSingle(CultureInfo.InvariantCulture);
            default: throw new JsonSerializationException($"{reader.Value ?? reader.TokenType} is no number. Path '{reader.Path}'.");
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => writer.WriteValue(ToText((float)value!));

    internal static string ToText(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
