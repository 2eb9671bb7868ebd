using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

public sealed class JsonParserService : IJsonParserService
{
    const int MaxDepth = 64;

    readonly ILogsService _logsService;
    readonly Dictionary<Type, JsonConverter> _typeConverters;
    readonly Lock _lock = new();
    JsonSerializer _serializer;
    StringBuilder? _spareText;

    /// <param name="logsService">Gets what goes wrong.</param>
    /// <param name="typeConverters">Without them, those of the dialect.</param>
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
            // PERF: a save writes tens of kilobytes every few seconds, so the text grows in the same place each time.
            var text = Interlocked.Exchange(ref _spareText, null) ?? new();
            using (var writer = new JsonTextWriter(new StringWriter(text.Clear(), CultureInfo.InvariantCulture)))
            {
                writer.Formatting = isPrettyPrint ? Formatting.Indented : Formatting.None;
                _serializer.Serialize(writer, obj);
            }
            _spareText = text;
            return text.ToString();
        }
        catch (JsonException e)
        {
            _logsService.Exception($"Failed to serialize object of type {obj.GetType().Name}: {e.Message}", e);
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
        catch (JsonException e)
        {
            _logsService.Exception($"Failed to deserialize JSON for type {typeof(T).Name}: {e.Message}\nJSON: {LoggedText.Of(json)}", e);
            return false;
        }
    }

    public bool IsValidJson(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return false;
        try
        {
            using var reader = new JsonTextReader(new StringReader(text.Trim()));
            // The reader alone takes a text that breaks off for a whole one.
            JToken.ReadFrom(reader);
            while (reader.Read()) { }
            return true;
        }
        catch (JsonReaderException e)
        {
            _logsService.Verbose($"Invalid JSON detected: {e.Message}");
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
