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
