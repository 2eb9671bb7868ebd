using Newtonsoft.Json;

namespace Services.JsonSerialization;

/// <summary>Stands in for a record that this build can't read, and is written back as it was read.</summary>
public interface IKeptJson
{
    JsonRecord Json { get; }
}

sealed class KeptJsonConverter : JsonConverter
{
    public override bool CanRead => false;
    public override bool CanConvert(Type objectType) => typeof(IKeptJson).IsAssignableFrom(objectType);
    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => ((IKeptJson)value!).Json.WriteTo(writer);
    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) => throw new NotSupportedException();
}
