using System.Globalization;
using Newtonsoft.Json;

namespace Services.JsonSerialization;

/// <summary>Reads the pieces of a vector's text. One that is missing or no number counts as 0.</summary>
static class VectorText
{
    public static string[] Split(JsonReader reader) => reader.TokenType is JsonToken.StartObject or JsonToken.StartArray
        ? throw new JsonSerializationException($"A vector is a text such as \"1,2\". Path '{reader.Path}'.")
        : Convert.ToString(reader.Value, CultureInfo.InvariantCulture)!.Split(',');

    public static float Piece(string[] pieces, int index) =>
        index < pieces.Length && float.TryParse(pieces[index], NumberStyles.Any, CultureInfo.InvariantCulture, out float value) ? value : 0;
}
