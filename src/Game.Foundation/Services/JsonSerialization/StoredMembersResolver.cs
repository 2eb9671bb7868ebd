using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Services.JsonSerialization;

/// <summary>Saves a member that would not be saved by itself (a private field, a computed property), or saves it under another name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonMemberAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}

/// <summary>Keeps a stored member out of saves and configuration.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonSkipAttribute : Attribute;

/// <summary>Values of this enumeration are written by name; those of others, by number. Both forms are read.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class JsonByNameAttribute : Attribute;

/// <summary>Decides what of an object is saved and under which name: see <see cref="IJsonParserService"/>.</summary>
sealed class StoredMembersResolver(JsonConverter[] converters) : DefaultContractResolver
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly CamelCaseNamingStrategy Names = new();
    static readonly EnumConverter ByName = new(isWrittenByName: true), ByNumber = new(isWrittenByName: false);
    static readonly KeptJsonConverter AsRead = new();
    static readonly PartConverter Parts = new();

    // PERF: chosen once for each type. The serializer's own list would be walked again for every value.
    protected override JsonConverter? ResolveContractConverter(Type objectType)
    {
        if (AsRead.CanConvert(objectType)) return AsRead;
        foreach (var converter in converters)
            if (converter.CanConvert(objectType)) return converter;
        var plain = Nullable.GetUnderlyingType(objectType) ?? objectType;
        if (!plain.IsEnum) return base.ResolveContractConverter(objectType);
        return plain.IsDefined(typeof(JsonByNameAttribute), false) ? ByName : ByNumber;
    }

    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        contract.ItemConverter = ConverterOfParts(contract.CollectionItemType);
        return contract;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        contract.ItemConverter = ConverterOfParts(contract.DictionaryValueType);
        return contract;
    }

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization)
    {
        var properties = new JsonPropertyCollection(type);
        var lineage = new Stack<Type>();
        for (var t = type; t is not null && t != typeof(object) && t != typeof(ValueType); t = t.BaseType) lineage.Push(t);
        foreach (var declaring in lineage)
            foreach (var member in declaring.GetMembers(Declared))
                if (CreateProperty(type, member) is { } property)
                {
                    property.Converter = ConverterOfParts(property.PropertyType);
                    Add(properties, property);
                }
        return properties;
    }

    /// <summary>Null for a type with a converter of its own, which this one would replace.</summary>
    PartConverter? ConverterOfParts(Type? type) =>
        type is not null && Parts.CanConvert(type) && ResolveContractConverter(type) is null ? Parts : null;

    static JsonProperty? CreateProperty(Type type, MemberInfo member)
    {
        var mark = member.GetCustomAttribute<JsonMemberAttribute>();
        if (member.IsDefined(typeof(JsonSkipAttribute))) return null;
        IValueProvider? values = member switch
        {
            FieldInfo field when mark is not null || (field.IsPublic && !field.IsDefined(typeof(CompilerGeneratedAttribute))) => new FieldValue(field),
            PropertyInfo property when property.GetIndexParameters().Length == 0 => ValueOf(property, mark is not null),
            _ => null,
        };
        if (values is null) return null;
        return new()
        {
            PropertyName = mark?.Name ?? Names.GetPropertyName(member.Name.TrimStart('_'), false),
            UnderlyingName = member.Name,
            DeclaringType = member.DeclaringType,
            PropertyType = member is FieldInfo { FieldType: var fieldType } ? fieldType : ((PropertyInfo)member).PropertyType,
            ValueProvider = values,
            Readable = true,
            Writable = values is not PropertyValue { IsReadOnly: true },
            HasMemberAttribute = mark is not null,
        };
    }

    static IValueProvider? ValueOf(PropertyInfo property, bool isMarked)
    {
        if (!isMarked && property.GetMethod is not { IsPublic: true }) return null;
        // Straight into the field behind it: a setter may raise events or count a revision, and loading is no change.
        if (property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Declared) is { } field) return new FieldValue(field);
        return isMarked ? new PropertyValue(property) : null;
    }

    /// <summary>An override takes the place of what it overrides, and a marked member that of an unmarked one of the same name.</summary>
    static void Add(JsonPropertyCollection properties, JsonProperty property)
    {
        if (properties.GetClosestMatchProperty(property.PropertyName!) is { } other)
        {
            if (other.HasMemberAttribute && !property.HasMemberAttribute) return;
            properties.Remove(other);
        }
        properties.Add(property);
    }

    sealed class FieldValue(FieldInfo field) : IValueProvider
    {
        public object? GetValue(object target) => field.GetValue(target);
        public void SetValue(object target, object? value) => field.SetValue(target, value);
    }

    sealed class PropertyValue(PropertyInfo property) : IValueProvider
    {
        public bool IsReadOnly => property.SetMethod is null;
        public object? GetValue(object target) => property.GetValue(target);
        public void SetValue(object target, object? value) => property.SetValue(target, value);
    }
}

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
