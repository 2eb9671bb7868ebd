using System.Numerics;
using Newtonsoft.Json;

namespace Services.JsonSerialization;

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
