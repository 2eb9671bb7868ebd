using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;

namespace Services.JsonSerialization;

/// <summary>A damaged record and its previous copy, as JSON texts. Read together they give one record: the copy fills in what is damaged.</summary>
public sealed record DamagedRecord(string Damaged, string Before);

/// <summary>Reads records of a save, whatever has happened to them: what can't be read is left out, and the rest stays.</summary>
public abstract class SavedRecordConverter<T> : JsonCreationConverter<T> where T : class
{
    /// <summary>Far deeper than anything that the game saves, but not so deep that recursive code could overflow the stack.</summary>
    const int MaxDepth = 32;

    const int MostTries = 200;

    /// <summary>The members that <see cref="JsonCreationConverter{T}.Create"/> reads to choose the class.</summary>
    protected abstract string[] Head { get; }

    /// <summary>What stands in for a record that can't be read at all.</summary>
    protected abstract T Keep(JsonRecord record, Exception error);

    /// <summary>The record has been read, but not all of it.</summary>
    protected abstract void OnDamaged(T result, JsonRecord record, IReadOnlyCollection<string> losses);

    public sealed override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        string text = ReadText(reader);
        return IsMending(Parse(text), out string? damaged, out string? before)
            ? Read(objectType, damaged, Parse(damaged), Parse(before), serializer)
            : Read(objectType, text, Parse(text), null, serializer);
    }

    T Read(Type objectType, string text, JToken json, JToken? before, JsonSerializer serializer)
    {
        var losses = new List<string>();

        // The serializer that reads the whole save tells the place of one error only. This one starts anew with each try.
        var own = new JsonSerializer
        {
            ContractResolver = serializer.ContractResolver,
            Culture = serializer.Culture,
            DateParseHandling = serializer.DateParseHandling,
            NullValueHandling = serializer.NullValueHandling,
            ObjectCreationHandling = serializer.ObjectCreationHandling,
        };
        string? place = null;
        own.Error += (_, error) => place ??= error.ErrorContext.Path;
        bool isHeadTaken = false;
        for (int tries = 0; ; tries++, place = null)
            try
            {
                // Parts that were taken from the previous copy may have holes too.
                while (FindHole(json) is { } hole) Mend(hole, before, losses);
                using var members = new SavedRecordReader(json);
                var result = Read(objectType, json, members, own);
                if (losses.Count > 0) OnDamaged(result, new(json, text), losses);
                return result;
            }
            catch (Exception error)
            {
                if (place is { Length: > 0 } && tries < MostTries && json.SelectToken(place) is { } lost) Mend(lost, before, losses);
                else if (before is null) return Keep(new(json, text), error);
                else if (!isHeadTaken && json is JObject found && before is JObject)
                {
                    isHeadTaken = true;
                    json = before.DeepClone();
                    foreach (var (member, value) in found)
                        if (!Head.Contains(member, StringComparer.OrdinalIgnoreCase)) json[member] = value;
                }
                else (json, before) = (before, null);
            }
    }

    /// <summary>Replaces a damaged part with the same part of the previous copy, or removes it if that is missing or damaged too.</summary>
    static void Mend(JToken lost, JToken? before, List<string> losses)
    {
        var copy = before?.SelectToken(lost.Path);
        // The list has lost other entries as well, so all of it is replaced.
        if (lost.Parent is JArray list && copy?.Parent is JArray older && older.Count > list.Count) (lost, copy) = (list, older);
        if (copy is not null && !JToken.DeepEquals(copy, lost))
        {
            lost.Replace(copy.DeepClone());
            return;
        }
        losses.Add(lost.Path);
        Remove(lost);
        // Also removed from the copy's list, so that the following entries have the same index in both.
        if (copy is { Parent: JArray }) Remove(copy);
    }

    static void Remove(JToken token) => (token.Parent is JProperty member ? member : token).Remove();

    /// <summary>Finds a null, or a value that is nested too deeply: the game saves neither.</summary>
    static JToken? FindHole(JToken json)
    {
        var waiting = new Stack<(JToken Token, int Depth)>([(json, 0)]);
        while (waiting.TryPop(out var next))
            foreach (var child in next.Token.Children())
                if ((child is JProperty member ? member.Value : child) is var value && (value.Type == JTokenType.Null || next.Depth >= MaxDepth))
                    return value;
                else if (value.HasValues) waiting.Push((value, next.Depth + 1));
        return null;
    }

    static bool IsMending(JToken json, [NotNullWhen(true)] out string? damaged, [NotNullWhen(true)] out string? before)
    {
        var record = new JsonRecord(json);
        (damaged, before) = (record.Text(nameof(DamagedRecord.Damaged)), record.Text(nameof(DamagedRecord.Before)));
        return damaged is not null && before is not null;
    }

    /// <summary>Reads without the file's depth limit: a single record that exceeded it would make the whole file unreadable.</summary>
    static string ReadText(JsonReader reader)
    {
        int? limit = reader.MaxDepth;
        reader.MaxDepth = null;
        try { return JRaw.Create(reader).ToString(); }
        finally { reader.MaxDepth = limit; }
    }

    static JToken Parse(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None, MaxDepth = null };
        return JToken.Load(reader);
    }
}

/// <summary>The library reads an empty text as a missing value, and a number as a text. In a save both count as damage.</summary>
sealed class SavedRecordReader(JToken json) : JTokenReader(json)
{
    public override string? ReadAsString() => base.ReadAsString() is { } text
        ? CurrentToken is { Type: JTokenType.String } ? text : throw new JsonSerializationException($"{text} is no text. Path '{Path}'.")
        : null;

    public override int? ReadAsInt32() => Check(base.ReadAsInt32());
    public override bool? ReadAsBoolean() => Check(base.ReadAsBoolean());
    public override double? ReadAsDouble() => Check(base.ReadAsDouble());
    public override decimal? ReadAsDecimal() => Check(base.ReadAsDecimal());

    T? Check<T>(T? value) where T : struct =>
        value is null && TokenType == JsonToken.Null ? throw new JsonSerializationException($"An empty text is no {typeof(T).Name}. Path '{Path}'.") : value;
}

/// <summary>In a save, a number that the enumeration doesn't define counts as damage too. 0 is always allowed: the value was never set.</summary>
sealed class EnumConverter(bool isWrittenByName) : StringEnumConverter
{
    public override bool CanWrite => isWrittenByName;

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        object? value = base.ReadJson(reader, objectType, existingValue, serializer);
        return reader is SavedRecordReader && value is Enum found && !IsKnown(found)
            ? throw new JsonSerializationException($"{found} is no {found.GetType().Name}. Path '{reader.Path}'.")
            : value;
    }

    static bool IsKnown(Enum value) =>
        Enum.IsDefined(value.GetType(), value) || Convert.ToInt64(value, null) == 0 || value.GetType().IsDefined(typeof(FlagsAttribute), false);
}

/// <summary>In a save, an empty text in place of an object, list or map counts as damage. Read as null, it would cause an error later.</summary>
sealed class PartConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) =>
        objectType.IsClass && objectType != typeof(string) && objectType != typeof(object) && objectType != typeof(byte[]);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        reader is SavedRecordReader { TokenType: JsonToken.String, Value: "" }
            ? throw new JsonSerializationException($"An empty text is no {objectType.Name}. Path '{reader.Path}'.")
            : serializer.Deserialize(reader, objectType);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
