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
