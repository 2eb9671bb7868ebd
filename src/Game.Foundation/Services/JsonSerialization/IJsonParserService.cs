using Newtonsoft.Json;

namespace Services.JsonSerialization;

/// <summary>
/// The one JSON dialect of saves and configuration. Written are public fields and those public properties that hold their own value
/// (<c>{ get; set; }</c>, or with <c>field</c>), under their names with a small first letter. What is computed from other members is not:
/// a private field behind a property needs its own mark. Names are read ignoring case.
/// <see cref="JsonMemberAttribute"/>, <see cref="JsonSkipAttribute"/> and <see cref="JsonByNameAttribute"/> mark the exceptions.
/// </summary>
public interface IJsonParserService
{
    /// <summary>False, and logged, when the text is no JSON of a T.</summary>
    bool TryDeserialize<T>(string? json, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? result);

    /// <summary>The empty text when the object cannot be written; the reason is in the log.</summary>
    string Serialize(object obj, bool isPrettyPrint = false);

    bool IsValidJson(string? text);

    /// <summary>Has this converter read every T and what derives from it; a later one takes the place of an earlier one.</summary>
    void RegisterConverter<T>(JsonConverter converter);
}
