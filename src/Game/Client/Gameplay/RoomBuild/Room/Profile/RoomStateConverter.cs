using System.Globalization;
using Newtonsoft.Json;

namespace Client.Gameplay.RoomBuild.Room.Profile;

/// <summary>For texts that name the state of a room: reads also the number by which other records hold it.</summary>
public sealed class RoomStateConverter : JsonConverter<string>
{
    public override string? ReadJson(JsonReader reader, Type objectType, string? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.TokenType switch
        {
            // A number without a name gives its digits.
            JsonToken.Integer => ((RoomStateEnum)Convert.ToInt32(reader.Value, CultureInfo.InvariantCulture)).ToString(),
            JsonToken.String => (string?)reader.Value,
            JsonToken.Null => null,
            _ => throw new JsonSerializationException($"Unexpected token type {reader.TokenType} when parsing roomType."),
        };

    public override void WriteJson(JsonWriter writer, string? value, JsonSerializer serializer) => writer.WriteValue(value);
}
