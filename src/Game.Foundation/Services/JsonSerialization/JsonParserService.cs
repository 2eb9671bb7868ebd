using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>
/// The JSON format of saves and configuration. It contains public fields, and the public properties that store their own value
/// (<c>{ get; set; }</c>, or with <c>field</c>), under their names in camel case. Computed properties are left out: the private field
/// behind one needs an attribute of its own. Names are read ignoring case.
/// <see cref="JsonMemberAttribute"/>, <see cref="JsonSkipAttribute"/> and <see cref="JsonByNameAttribute"/> mark the exceptions.
/// </summary>
public interface IJsonParserService
{
    /// <summary>
    /// False when the text can't be read as a T; the reason is in the log. For a record of an unknown kind, some converters throw an
    /// <see cref="ArgumentOutOfRangeException"/> instead.
    /// </summary>
    bool TryDeserialize<T>(string? json, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? result);

    /// <summary>The empty text when the object cannot be written; the reason is in the log.</summary>
    string Serialize(object obj, bool isPrettyPrint = false);

    bool IsValidJson(string? text);

    /// <summary>Uses this converter for T and everything that derives from it. It replaces an earlier one for T.</summary>
    void RegisterConverter<T>(JsonConverter converter);
}

public sealed class JsonParserService : IJsonParserService
{
    const int MaxDepth = 64;

    readonly ILogsService _logsService;
    readonly Dictionary<Type, JsonConverter> _typeConverters;
    readonly Lock _lock = new();
    JsonSerializer _serializer;
    StringBuilder? _spareText;

    /// <param name="logsService">Gets what goes wrong.</param>
    /// <param name="typeConverters">Null for the usual ones.</param>
    public JsonParserService(ILogsService logsService, Dictionary<Type, JsonConverter>? typeConverters = null)
    {
        ArgumentNullException.ThrowIfNull(logsService);
        (_logsService, _typeConverters) = (logsService, typeConverters ?? new()
        {
            [typeof(float)] = new FloatCustomConverter(),
            [typeof(Vector2)] = new Vector2CustomConverter(),
            [typeof(Vector3)] = new Vector3CustomConverter(),
        });
        _serializer = CreateSerializer();
    }

    public string Serialize(object obj, bool isPrettyPrint = false)
    {
        if (obj is null) throw new ArgumentNullException(nameof(obj), "Cannot serialize null object");
        try
        {
            // PERF: a save writes tens of kilobytes every few seconds, so the buffer is kept for the next one.
            var text = Interlocked.Exchange(ref _spareText, null) ?? new();
            using (var writer = new JsonTextWriter(new StringWriter(text.Clear(), CultureInfo.InvariantCulture)))
            {
                writer.Formatting = isPrettyPrint ? Formatting.Indented : Formatting.None;
                _serializer.Serialize(writer, obj);
            }
            _spareText = text;
            return text.ToString();
        }
        catch (JsonException error)
        {
            _logsService.Exception($"Failed to serialize object of type {obj.GetType().Name}: {error.Message}", error);
            return "";
        }
    }

    public bool TryDeserialize<T>(string? json, [NotNullWhen(true)] out T? result)
    {
        result = default;
        if (string.IsNullOrWhiteSpace(json))
        {
            _logsService.Verbose("Empty or null JSON string provided");
            return false;
        }
        try
        {
            using var reader = new JsonTextReader(new StringReader(json));
            result = _serializer.Deserialize<T>(reader);
            return result is not null;
        }
        catch (JsonException error)
        {
            _logsService.Exception($"Failed to deserialize JSON for type {typeof(T).Name}: {error.Message}\nJSON: {LoggedText.Of(json)}", error);
            return false;
        }
    }

    public bool IsValidJson(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return false;
        try
        {
            using var reader = new JsonTextReader(new StringReader(text.Trim()));
            // The reader alone accepts a text that breaks off in the middle.
            JToken.ReadFrom(reader);
            while (reader.Read()) { }
            return true;
        }
        catch (JsonReaderException error)
        {
            _logsService.Verbose($"Invalid JSON detected: {error.Message}");
            return false;
        }
    }

    public void RegisterConverter<T>(JsonConverter converter)
    {
        if (converter is null) throw new ArgumentNullException(nameof(converter), "Converter cannot be null");
        lock (_lock)
        {
            if (_typeConverters.ContainsKey(typeof(T))) _logsService.Warning($"Converter already registered for type {typeof(T).Name}. Overwriting.");
            _typeConverters[typeof(T)] = converter;
            _serializer = CreateSerializer();
        }
    }

    // What a type looks like in JSON is worked out once and kept, so new converters need a new serializer.
    JsonSerializer CreateSerializer() => JsonSerializer.Create(new()
    {
        ContractResolver = new StoredMembersResolver([.. _typeConverters.Values]),
        Culture = CultureInfo.InvariantCulture,
        DateParseHandling = DateParseHandling.None,
        MaxDepth = MaxDepth,
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    });
}

/// <summary>Saves appear in the log of development builds only.</summary>
static class LoggedText
{
    public static object? Of(object? data)
    {
#if DEBUG
        return data;
#else
        return data is string text ? $"({text.Length} characters)" : data?.GetType().Name;
#endif
    }
}
